import type { aiConsentEn } from '../en/ai-consent';
import type { MessagesLike } from '../message-tree';

export const aiConsentEs: MessagesLike<typeof aiConsentEn> = {
  title: 'Antes de usar la IA',
  intro: (toolName) =>
    `«${toolName}» usa servicios externos de IA. Para generar el resultado, enviamos tu texto a:`,
  providers: {
    deepseek: {
      name: 'DeepSeek',
      detail: 'Redacta y traduce texto. Se procesa en China continental y se conserva 60 días.',
    },
    doubao: {
      name: 'ByteDance Volcano Engine (Doubao)',
      detail: 'Convierte texto en voz. Se procesa en China continental y se conserva 30 días.',
    },
  },
  sent: {
    translation: 'Qué se envía: el texto en japonés que ingreses.',
    audio: 'Qué se envía: el texto en japonés que ingreses y la voz elegida.',
    furiganaTranslate: 'Qué se envía: el texto en japonés que ingreses.',
    sentenceBuilder: 'Qué se envía: las palabras que elijas y tus ajustes.',
  },
  sensitive: 'No ingreses contraseñas ni datos personales sensibles.',
  private: 'Tus resultados se guardan en privado en tu cuenta y puedes eliminarlos en cualquier momento.',
  privacy: 'Política de privacidad',
  accept: 'Aceptar y continuar',
  decline: 'Ahora no',
  close: 'Cerrar',
  remembered: 'Recordaremos tu elección en este dispositivo.',
};
