/*
 * Holds the Spanish texts of the notifications themselves, of the prompt that asks to turn them
 * on, and of their settings. Times of day arrive as ready text and are placed after "a las", so no
 * clock format is chosen here. The streak title is the one entry that picks between singular and
 * plural.
 */
import type { notificationsEn } from '../en/notifications';
import type { MessagesLike } from '../message-tree';

/**
 * The daily entries are title and body pairs in a list, unlike the keyed groups around them. Keep
 * both halves of a pair together, since the body often answers its title.
 */
export const notificationsEs: MessagesLike<typeof notificationsEn> = {
  notifications: {
    androidChannel: 'Recordatorios y novedades',
    daily: [
      { title: '¿Unos minutos de japonés?', body: 'Tu artículo de hoy te espera. Corto y ameno.' },
      { title: 'Hora de leer', body: 'Una historia y un puñado de palabras nuevas. Tú puedes.' },
      { title: 'Tu japonés de cada día', body: 'Sigue donde lo dejaste: solo te llevará unos minutos.' },
      { title: 'Hola de parte de Wendle', body: 'Una lectura corta ahora mantiene vivo el hábito.' },
    ],
    // The number agrees with the days: 1 gives "racha de 1 día", 5 gives "racha de 5 días", and
    // zero would read as singular.
    streakTitle: (days) => `Mantén tu racha de ${days} ${days <= 1 ? 'día' : 'días'}`,
    streakBody: 'Un artículo antes de que acabe el día y la racha sigue. Sin presión: ahí lo tienes.',
    optIn: {
      readerTitle: '¿Leemos un poco cada día?',
      // Promises a reminder only on days without reading, as does the detail below it; a change in
      // when reminders are sent needs both reworded.
      readerDetail: (time) =>
        `Te recordaremos a las ${time} leer un artículo corto, solo los días en que aún no hayas leído.`,
      title: '¿Quieres un recordatorio diario?',
      detail: (time) =>
        `Un aviso discreto a las ${time} los días sin lectura. Puedes cambiarlo cuando quieras en Ajustes.`,
      accept: 'Avisarme',
      decline: 'Ahora no',
      enabled: 'Recordatorios activados',
      // Pass the bare time, since the preposition and article are already here: 20:00 gives "Nos
      // vemos a las 20:00."
      enabledDetail: (time) => `Nos vemos a las ${time}.`,
      denied: 'Las notificaciones están desactivadas para Wendle',
      // Never shown: what Android says stands in platform-overrides.ts.
      deniedDetail: 'Puedes activarlas en cualquier momento en los ajustes del iPhone.',
    },
    settings: {
      section: 'Notificaciones',
      systemOff: 'Las notificaciones están desactivadas',
      openSystem: 'Abrir Ajustes',
      enable: 'Activar notificaciones',
      enableDetail: 'Recordatorios diarios y las novedades que elijas abajo.',
      dailyReminder: 'Recordatorio diario',
      dailyReminderDetail: 'Se omite los días en que cumples tu meta',
      reminderTime: 'Hora del recordatorio',
      streakReminder: 'Recordatorio de racha',
      // The same bare time as in the prompts, but opening the sentence: 21:00 gives "A las 21:00
      // si aún no has leído".
      streakReminderDetail: (time) => `A las ${time} si aún no has leído`,
      reviewDue: 'Palabras para repasar',
      reviewDueDetail: 'Cuando haya suficientes pendientes',
      newArticles: 'Nuevos artículos de mi nivel',
      weeklyReport: 'Resumen semanal',
      weeklyReportDetail: 'Los lunes por la mañana',
      timeTitle: 'Hora del recordatorio',
      timeSubtitle: '¿Cuándo te avisamos?',
      saveFailed: 'No se pudieron guardar los ajustes de notificaciones',
      displayHidden: 'Las notificaciones no se mostrarán en ningún sitio',
      displayQuiet: 'Las notificaciones llegan en silencio',
      test: 'Enviar una notificación de prueba',
      testDetail: 'Llega en 5 segundos',
      testSent: 'Enviada: mira la parte superior de la pantalla',
      testTitle: 'Wendle',
      testBody: 'Las notificaciones funcionan. Así se verán tus recordatorios.',
    },
  },
};
