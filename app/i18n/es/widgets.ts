/*
 * Builds the Spanish texts for the streak, plan and word widgets, and for the guide that explains
 * how to add them. Many entries are functions of a count, and the wording they share sits in small
 * helpers at the end, so one change there reaches several texts. Some helpers are used directly as
 * entries and others are called inside longer sentences. This works above their definitions
 * because function declarations are hoisted.
 */
import type { widgetsEn } from '../en/widgets';
import type { MessagesLike } from '../message-tree';
import { shortDateTime } from '../short-date-time';

/** No screen shows these texts: there are no widgets for the home screen yet. */
export const widgetsEs: MessagesLike<typeof widgetsEn> = {
  widgets: {
    // Brings the index into 0 to 6 before picking a letter: the fraction is dropped, the remainder
    // by 7 wraps it, and the sign is removed, since `charAt` gives an empty string for a negative
    // position. `|| 0` catches NaN. For example, 9.5 becomes 9, then 2, which is "M".
    weekday: (index) => WEEKDAY_INITIALS.charAt(Math.abs(Math.trunc(index) % 7) || 0),
    // The time is turned into milliseconds first, as that is what the formatter is given; the
    // locale is fixed to Spain's Spanish, whatever the device uses.
    staleDetail: (time) =>
      `Actualizado el ${shortDateTime(new Date(time).getTime(), 'es-ES')} · toca para actualizar`,
    streak: {
      // Zero has its own text, an invitation to begin, so the count and noun are used from 1 on: 1
      // gives "1 día seguido", 4 gives "4 días seguidos".
      label: (days) =>
        days === 0 ? 'Inicia una racha' : `${days} ${days <= 1 ? 'día seguido' : 'días seguidos'}`,
      unit: dayWord,
      // The done count is capped at the goal, so reading beyond it never shows more than a full
      // score: 5 of 3 reads "3/3 artículos hoy". The noun follows the goal, not the done count.
      goal: (done, goal) => `${Math.min(done, goal)}/${goal} ${goal <= 1 ? 'artículo' : 'artículos'} hoy`,
      goalMet: 'Meta de hoy cumplida',
      signedOut: 'Abrir Wendle',
      signedOutTitle: 'Un poco de japonés cada día',
      signedOutDetail: 'Inicia sesión y tu racha de lectura aparecerá aquí',
      startTitle: 'Termina una lectura para encender el día 1',
      readyTitle: 'Tu lectura de hoy está lista',
      morningTitle: 'Buenos días: tu lectura de hoy está lista',
      // Without a positive number of minutes the question is asked with no figure, which avoids "0
      // min".
      dayTitle: (minutes) =>
        minutes > 0 ? `¿${minutes} min de lectura al mediodía?` : '¿Una lectura corta al mediodía?',
      eveningTitle: eveningKeep,
      eveningDetail: 'Cuando la varilla se consume, el día termina',
      lateTitle: 'Aún hay tiempo: una lectura corta',
      timeLeft: 'Queda hoy',
      doneTitle: 'Ya leíste hoy. Hasta mañana',
      doneDetail: (days) => `${days} ${days <= 1 ? 'día leído' : 'días leídos'} esta semana`,
      sealTitle: sealedDay,
      sealDetail: 'Otra lectura es un extra',
      brokenTitle: 'La llama se apagó. No pasa nada',
      // The last streak is named only when there was one: 3 gives "Última racha: 3 días · vuélvela
      // a encender", and 0 leaves just the invitation.
      brokenDetail: (days) =>
        days > 0 ? `Última racha: ${days} ${dayWord(days)} · vuélvela a encender` : 'Vuélvela a encender hoy',
      relight: 'Vuélvela a encender hoy',
      // With no streak to name, the text says only that nothing has synced yet.
      staleTitle: (days) =>
        days > 0 ? `Racha de ${days} ${dayWord(days)} · sin sincronizar` : 'Aún sin sincronizar',
      tapToRefresh: 'Toca para actualizar',
      article: (title, minutes) => `${title} · ${minutes} min`,
      waiting: 'Tu lectura de hoy te espera',
      keep: (days) => `Mantener ${days} ${dayWord(days)}`,
      // Capped like `goal` above: 5 days with 4 of 3 articles reads "5 d · 3/3 hoy". The short "d"
      // needs no singular or plural.
      inlineToday: (days, done, goal) => `${days} d · ${Math.min(done, goal)}/${goal} hoy`,
      // The hours come first in the text and in the parameters, unlike in the other inline texts,
      // where the days lead; both are numbers, so the type check would not notice a swap.
      inlineLate: (hours, days) => `Unas ${hours} h · mantén ${days} d`,
      inlineDone: (days) => `${days} d seguidos · leído hoy`,
      inlineStart: 'Lee un artículo hoy e inicia una racha',
      inlineSignedOut: 'Wendle · un poco de japonés cada día',
    },
    plan: {
      signedOutKicker: 'Lecturas de tu nivel',
      signedOutTitle: 'Lecturas cortas, consulta de palabras y audio: un pequeño hábito',
      signedOutFooter: 'Un poco de japonés cada día',
      start: 'Empezar a leer',
      next: 'A seguir',
      tasksLeft,
      progress: (done, total) => `${done}/${total}`,
      // Reuses `tasksLeft`, so the greeting and the plain count agree: 3 gives "Buenos días, 3
      // tareas pendientes".
      morning: (count) => `Buenos días, ${tasksLeft(count)}`,
      eveningKeep,
      eveningStart: '¿Tienes tiempo para una lectura corta?',
      late: 'Aún hay tiempo: una lectura corta',
      readTodayLeft: (count) => `Leído hoy · faltan ${count} ${count <= 1 ? 'tarea' : 'tareas'}`,
      shortest: 'La lectura más corta',
      doneTitle: 'Completado por hoy',
      doneHeadline: 'Leído hoy',
      doneSummary: (done, total) => `Completado hoy ${done}/${total}`,
      doneDetail: 'Racha +1, hasta mañana',
      doneNoQueue: 'Todas las tareas están completas. ¡Buen trabajo!',
      readAnother: 'Leer otro (no es una tarea)',
      read: 'Leer',
      // The streak is added only when it is above zero, so a reader without one sees plain "Nuevo
      // día".
      newDayHeadline: (days) => (days > 0 ? `Nuevo día · ${days} d seguidos` : 'Nuevo día'),
      todayRead: 'Lectura de hoy',
      todayReadTitle: 'Tu lectura de hoy te espera',
      todayReadDetail: 'Ábrela y empieza a leer',
      staleTitle: 'Toca para actualizar el plan de hoy',
      // The count chooses the noun but is not part of the text: 5 gives "palabras por repasar", so
      // the number has to be drawn separately.
      reviewCount: (count) => `${count <= 1 ? 'palabra' : 'palabras'} por repasar`,
    },
    word: {
      kicker: 'Palabra del día',
      yesterday: 'Palabra de ayer',
      unavailable: 'Abre la app para ver la palabra del día',
      // The third part goes in full-width brackets, and is dropped together with them when it is
      // empty or absent, so no empty pair is left.
      inline: (first, second, third) => (third ? `${first} ${second}（${third}）` : `${first} ${second}`),
    },
  },
  widgetGuide: {
    eyebrow: sealedDay,
    title: 'Pon tu racha en la pantalla de inicio',
    detail: 'Mira lo que te falta cada vez que desbloqueas el teléfono. Un toque y empiezas a leer.',
    lockScreen:
      'Pantalla de bloqueo: mantenla pulsada, toca Personalizar y añade un widget debajo del reloj.',
    show: 'Ver cómo añadirlo',
    later: 'Ahora no',
    settingsLabel: 'Widgets de la pantalla de inicio',
    settingsValue: 'Racha, plan diario, palabra del día',
    sheetTitle: 'Añadir un widget de Wendle',
    sheetSubtitle: 'Los widgets se añaden desde la pantalla de inicio; la app no puede hacerlo por ti.',
    widgetsTitle: 'Tres widgets',
    streakName: 'Racha de lectura',
    streakDetail: 'Tu racha y si ya leíste hoy. Pantalla de inicio y de bloqueo.',
    planName: 'Plan de hoy',
    planDetail: 'Qué leer a continuación, tu progreso y las tareas de hoy.',
    wordName: 'Palabra del día',
    wordDetail:
      'La palabra de hoy con su lectura, su significado y un ejemplo. Pantalla de inicio y de bloqueo.',
    previewDays: dayWord,
    previewTitle: 'Ya leíste hoy. Hasta mañana',
    close: 'Cerrar la guía de widgets',
    steps: {
      edit: 'Mantén pulsado un hueco de la pantalla de inicio y toca Editar',
      add: 'Toca Añadir widget y busca Wendle',
      choose: 'Elige Racha de lectura y ponla en tu primera página',
    },
  },
};

/**
 * One letter for each day, starting with Sunday at position 0; X is the usual Spanish initial for
 * Wednesday, which keeps it apart from Tuesday's M. `weekday` takes a remainder by 7, so the
 * string must stay seven letters long. It is read only when `weekday` is called, after this line
 * has run.
 */
const WEEKDAY_INITIALS = 'DLMXJVS';

/**
 * Returns the noun alone, singular up to 1, so that callers can place the number themselves. It
 * also serves unchanged as the streak's `unit` and the guide's `previewDays`.
 */
function dayWord(days: number): string {
  return days <= 1 ? 'día' : 'días';
}

/**
 * Serves both the streak and the plan widget, so their evening texts stay the same: 4 gives "Lee
 * esta noche para mantener 4 días".
 */
function eveningKeep(days: number): string {
  return `Lee esta noche para mantener ${days} ${dayWord(days)}`;
}

/**
 * Used as the streak's `sealTitle` and as the guide's `eyebrow`; the number labels a day, so the
 * noun stays singular: 12 gives "Día 12 · sellado".
 */
function sealedDay(day: number): string {
  return `Día ${day} · sellado`;
}

/**
 * The noun and its adjective change together, which is why the whole phrase is chosen and not just
 * an ending.
 */
function tasksLeft(count: number): string {
  return `${count} ${count <= 1 ? 'tarea pendiente' : 'tareas pendientes'}`;
}
