/*
 * Words the daily plan in Spanish: header, tasks, level suggestions, the finished state, the
 * reading queue and the guest view. Functions receive numbers and levels and choose the wording,
 * usually treating zero and one alike as singular, with a few texts that say something else for
 * none. Accuracies are formatted by spacedPercent, while levels are placed as given. The habit
 * texts import this group and hand it on to the full pack.
 */
import type { Messages } from '../en';
import { spacedPercent } from '../percent';

export const today: Messages['today'] = {
  loadFailed: 'No se pudo cargar el plan de hoy',
  loadFailedDetail: 'Comprueba tu conexión e inténtalo de nuevo.',
  retry: 'Reintentar',
  minutes: (minutes) => `${minutes} min`,
  done: 'Hecho',
  // Takes the whole task label and adds the state after it: "Repaso" gives "Repaso, hecho".
  taskDone: (label) => `${label}, hecho`,
  header: {
    // Zero is caught first and gets its own sentence, so the singular below is left for a streak
    // of one day.
    streak: (days) =>
      days === 0 ? 'Aún sin racha' : `${days} ${days <= 1 ? 'día seguido' : 'días seguidos'}`,
    streakHint: 'Termina un artículo (leer, escuchar, quiz) para sumar un día.',
    goal: 'Meta diaria',
    // The noun agrees with the goal, not with what is done: 1 of 3 gives "1 de 3 artículos", while
    // 2 of 1 gives "2 de 1 artículo".
    articles: (done, goal) => `${done} de ${goal} ${goal <= 1 ? 'artículo' : 'artículos'}`,
    // Expects the surplus above the goal, not the total, as the plus sign is fixed here.
    extra: (count) => `+${count} extra`,
    reviewsCleared: 'Repasos al día',
    reviewsPending: 'Repasos pendientes',
    goalMet: 'Meta cumplida',
    editGoal: 'Ajustar meta diaria',
    week: 'Esta semana',
    dayChecked: (weekday) => `${weekday}: leído`,
    dayMissed: (weekday) => `${weekday}: sin lectura`,
  },
  steps: {
    read: 'leer',
    audio: 'escuchar',
    quiz: 'quiz',
    // Takes one ready string, not a list. The step names above joined with the separator below
    // give "Falta: leer · quiz".
    remaining: (steps) => `Falta: ${steps}`,
    separator: ' · ',
  },
  tasks: {
    setLevel: {
      kicker: 'Para empezar',
      title: 'Fija tu nivel',
      detail: 'Un test de 3 minutos o elígelo tú mismo',
    },
    continueReading: {
      kicker: 'Seguir leyendo',
    },
    reviewDue: {
      kicker: 'Repaso',
      // Counts words still to review, while doneTitle counts those already reviewed; 0 gives
      // "Repasar 0 palabra".
      title: (count) => `Repasar ${count} ${count <= 1 ? 'palabra' : 'palabras'}`,
      doneTitle: (reviewed) => `${reviewed} ${reviewed <= 1 ? 'palabra repasada' : 'palabras repasadas'}`,
      // Only the backlog from earlier days belongs here, as the sentence says so.
      detail: (backlog) =>
        `${backlog} ${backlog <= 1 ? 'palabra pendiente' : 'palabras pendientes'} de días anteriores`,
      doneDetail: 'Los repasos de hoy están al día',
    },
    todayArticle: {
      kicker: 'Artículo de hoy',
      reason: {
        current_level: (level) => `Elegido para tu nivel, ${level}`,
        // The reader's earlier level comes first and the article's level second: N4, N3 gives "Un
        // paso sobre N4: estás listo para N3".
        level_up: (fromLevel, level) => `Un paso sobre ${fromLevel}: estás listo para ${level}`,
        // Same argument order as level_up although the sentence names the article's level first:
        // N3, N4 gives "Una lectura N4 más suave".
        level_down: (fromLevel, level) =>
          `Una lectura ${level} más suave tras unos cuestionarios ${fromLevel} exigentes`,
        inferred_level: (level) => `${level}, como tus últimas lecturas`,
        default_level: (level) => `Un buen comienzo en nivel ${level}`,
        level_exhausted: (fromLevel, level) =>
          `Ya leíste todos los artículos ${fromLevel}; aquí tienes ${level}`,
      },
    },
    learnNewWords: {
      kicker: 'Palabras nuevas',
      // Singular for exactly one, so zero reads "0 palabras nuevas" here, unlike doneDetail below,
      // where zero is singular.
      title: (count, level) =>
        `Aprender ${count} ${count === 1 ? 'palabra nueva' : 'palabras nuevas'} de ${level}`,
      detail: 'Hoy no hay repasos pendientes: buen momento para palabras nuevas',
      doneDetail: (learned) => `${learned} ${learned <= 1 ? 'palabra nueva' : 'palabras nuevas'} hoy`,
    },
  },
  levelEvent: {
    upTitle: (level) => `Ya puedes leer en ${level}`,
    // The accuracy is a fraction: 0.875 reads "88 %" after rounding. Both nouns are fixed plurals,
    // so the sentence fits two or more quizzes and articles.
    upDetail: (quizzes, fromLevel, accuracy, articles) =>
      `Tus últimos ${quizzes} cuestionarios de ${fromLevel} promedian ${spacedPercent(accuracy)} en ${articles} artículos.`,
    downTitle: (level) => `Prueba ${level} por un tiempo`,
    // Takes no article count, unlike upDetail, but the first three arguments keep the same order.
    downDetail: (quizzes, fromLevel, accuracy) =>
      `Tus últimos ${quizzes} cuestionarios de ${fromLevel} promedian ${spacedPercent(accuracy)}. Leer con más soltura mantiene el gusto por aprender.`,
    switchTo: (level) => `Cambiar a ${level}`,
    notNow: 'Ahora no',
    switched: (level) => `Tu nivel ahora es ${level}`,
    switchFailed: 'No se pudo cambiar tu nivel',
  },
  allDone: {
    title: 'Todo listo por hoy',
    // With nothing finished, the count is left out so the praise does not read "0 artículo". One
    // gives "1 artículo completado", three "3 artículos completados".
    detail: (finished) =>
      finished > 0
        ? `${finished} ${finished <= 1 ? 'artículo completado' : 'artículos completados'}. Sigue leyendo si te apetece.`
        : 'Todas tus tareas están completas. Sigue leyendo si quieres.',
  },
  queue: {
    title: 'Sigue leyendo',
    upNext: 'Más lecturas',
    loadMore: 'Cargando más artículos',
    exhausted: 'Ya leíste todo en este nivel. Del blog:',
    blogTitle: 'Del blog',
    empty: 'No hay nada nuevo que leer ahora.',
  },
  setLevel: {
    title: 'Elige tu nivel',
    detail: 'El artículo de hoy y las palabras nuevas lo siguen. Puedes cambiarlo cuando quieras.',
    takeTest: 'Hacer el test de 3 minutos',
    saved: (level) => `Nivel fijado en ${level}`,
    saveFailed: 'No se pudo guardar tu nivel',
  },
  guest: {
    title: 'Elegido para hoy',
    level: (level) => `Tu nivel: ${level}`,
    changeLevel: 'Cambiar nivel',
    pickLevel: 'Elige tu nivel',
    more: 'Más de este nivel',
    signInTitle: 'Consigue un plan diario',
    signInDetail: 'Inicia sesión para tener racha, repasos y un progreso que se sincroniza con el sitio web.',
    signIn: 'Iniciar sesión',
    empty: 'Aún no hay artículos de este nivel.',
  },
};
