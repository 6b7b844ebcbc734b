/*
 * Holds the Spanish texts for the help menu, the problem report form and an article that cannot be
 * opened. The texts are fixed strings with no values placed in them, so nothing here depends on a
 * count or on call order.
 */
import type { feedbackEn } from '../en/feedback';
import type { MessagesLike } from '../message-tree';

/**
 * The index spreads this object, so feedback and articleError become top-level keys of the pack. A
 * key added at this level must not repeat one from another spread part, since the later one would
 * replace it whole, without merging.
 */
export const feedbackEs: MessagesLike<typeof feedbackEn> = {
  feedback: {
    help: {
      title: '¿Necesitas ayuda?',
      subtitle: 'Cuéntanos un problema o una idea nueva.',
      close: 'Cerrar ayuda y comentarios',
      report: 'Reportar un problema',
      reportDetail: 'Algo en la app está roto o no funciona como debería',
      contact: 'Contáctanos',
      contactDetail: 'Consulta un problema con soporte o comparte una idea',
      mailSubject: 'Comentarios de Wendle',
    },
    signIn: {
      title: 'Inicia sesión para enviar comentarios',
      detail: 'Iniciar sesión nos permite vincular tu reporte a tu cuenta.',
    },
    form: {
      title: 'Reportar un problema',
      subtitle: 'Llega directamente a soporte',
      intro:
        'Cuéntanos qué pasó y, si puedes, los pasos para reproducirlo. Tu reporte se envía directamente al soporte de Wendle.',
      subject: 'Asunto',
      subjectPlaceholder: 'ej. El audio del artículo no se reproduce',
      details: 'Detalles',
      detailsPlaceholder: '¿Qué pasó? ¿Qué esperabas ver?',
      submit: 'Enviar reporte',
      submitting: 'Enviando…',
      missingFields: 'Añade un asunto y una descripción',
      sent: 'Reporte enviado',
      sentDetail: 'Gracias por avisar. Lo revisaremos pronto.',
      failed: 'No se pudo enviar el reporte',
      failedDetail: 'Inténtalo más tarde o escríbenos directamente por correo.',
    },
  },
  articleError: {
    screenTitle: 'Artículo',
    title: 'No se puede abrir este artículo ahora',
    detail: 'Puede que se haya retirado o que no haya conexión.',
    retry: 'Reintentar',
  },
};
