/*
 * Gathers the Spanish texts of the daily routine: plan, goal, celebrations, end of an article,
 * review and quiz. Fixed texts are plain strings, and those with values are functions that pick
 * singular or plural from the count they are given. Two helpers at the end keep the article and
 * question counts worded alike wherever they are used here. The today and review groups are
 * imported and passed on unchanged.
 */
import type { habitEn } from '../en/habit';
import type { MessagesLike } from '../message-tree';
import { review } from './review';
import { today } from './today';

/**
 * The index spreads this object, so today, review, quiz and the rest sit at the top level of the
 * pack, not under a habit key.
 */
export const habitEs: MessagesLike<typeof habitEn> = {
  today,
  dailyGoal: {
    title: 'Meta diaria',
    detail: 'Un artículo cuenta cuando lo lees, lo escuchas y haces su quiz.',
    articles: 'Artículos al día',
    articleCount,
    clearReviews: 'Completar también los repasos de hoy',
    clearReviewsDetail: 'Palabras de días anteriores, hasta 20 al día',
    // Builds on articleCount so the number agrees: one article with reviews gives "1 artículo +
    // repasos", two without give "2 artículos".
    value: (articles, clearReviews) => `${articleCount(articles)}${clearReviews ? ' + repasos' : ''}`,
    save: 'Guardar',
    saved: 'Meta diaria guardada',
    saveFailed: 'No se pudo guardar tu meta diaria',
  },
  celebrate: {
    article: 'Artículo terminado',
    articleDetail: 'Leído, escuchado y con el quiz hecho. Muy bien.',
    review: 'Repaso completado',
    learn: 'Palabras nuevas aprendidas',
    day: 'Plan diario completado',
    dayDetail: 'Todas las tareas están hechas. Hasta mañana.',
    newWords: 'Palabras nuevas',
    words: 'Palabras',
    tasks: 'Tareas',
    accuracy: 'Precisión',
    time: 'Tiempo',
    streak: 'Racha',
    // Zero takes the singular like one, giving "0 día".
    streakDays: (days) => `${days} ${days <= 1 ? 'día' : 'días'}`,
    streakUp: '+1',
    // Below a full minute no number is rounded, so a short session never reads "0 min". From 60
    // seconds on it rounds to the nearest minute: 89 gives "1 min", 90 gives "2 min".
    duration: (seconds) => (seconds < 60 ? '<1 min' : `${Math.round(seconds / 60)} min`),
    continue: 'Continuar',
    close: 'Cerrar',
  },
  answerFeedback: {
    combo: (count) => `${count} seguidas`,
  },
  readerEnd: {
    finished: 'Artículo terminado',
    reachedEnd: 'Llegaste al final',
    quizPrompt: 'Unas preguntas rápidas te muestran cuánto has entendido.',
    wordsPrompt: 'Guarda las palabras nuevas; con el repaso de mañana se te quedarán.',
    quizResults: 'Ver resultados del quiz',
    // The count wording comes from questions, so 1 gives "Hacer el quiz · 1 pregunta".
    takeQuiz: (count) => `Hacer el quiz · ${questions(count)}`,
    keyWords: (count) => `Repasar palabras clave · ${count}`,
    next: 'Siguiente',
    nextArticle: (title) => `Siguiente: ${title}`,
    nextMeta: (level, minutes) => `${level} · ${minutes} min`,
    previous: 'Anterior',
    related: 'Artículos relacionados',
    loadingNext: 'Buscando tu próximo artículo',
    rateApp: 'Valorar Wendle',
    rateAppHint: 'Abre el App Store para escribir una reseña',
    rateCard: {
      title: '¿Te gusta Wendle?',
      body: 'Una valoración rápida en el App Store ayuda a que otros estudiantes nos encuentren.',
      cta: 'Valorar en el App Store',
      dismiss: 'Ahora no',
    },
  },
  review,
  quiz: {
    title: 'Quiz de lectura',
    close: 'Cerrar quiz de lectura',
    // The noun agrees with the correct answers, not with the question count: 4, 5, 1 ends in "1
    // acierto".
    progress: (answered, count, correct) =>
      `${answered} de ${count} respondidas · ${correct} ${correct <= 1 ? 'acierto' : 'aciertos'}`,
    intro: (count) => `${questions(count)} para comprobar tu comprensión`,
    signInTitle: 'Inicia sesión para enviar el quiz',
    signInDetail: 'Inicia sesión para guardar tus respuestas y tu progreso.',
    submit: 'Enviar respuestas',
    // Noun and adjective change together, so both forms are written out whole.
    unanswered: (count) => `${count} ${count <= 1 ? 'pregunta pendiente' : 'preguntas pendientes'}`,
    signInToSubmit: 'Inicia sesión para enviar',
    submitFailed: 'No se pudo enviar el quiz',
    tryLater: 'Inténtalo de nuevo más tarde',
    // Stays plural for one correct answer, because the noun follows the "de 3" total: "1 de 3
    // aciertos".
    allDone: (correct, answered) => `Completado · ${correct} de ${answered} aciertos`,
    hideTranslation: 'Ocultar traducción',
    showTranslation: 'Mostrar traducción',
  },
  feedbackSettings: {
    section: 'Aprendizaje',
    sound: 'Sonidos de respuesta',
    // Never shown: what Android says stands in platform-overrides.ts.
    soundDetail: 'Sin sonido cuando tu iPhone está en silencio',
    haptics: 'Vibración',
  },
};

/**
 * Must stay a function declaration: the object above reads articleCount while the module loads,
 * which works only because declarations are hoisted. A const here would throw at import.
 */
function articleCount(count: number): string {
  return `${count} ${count <= 1 ? 'artículo' : 'artículos'}`;
}

/**
 * Shared by the quiz button and the quiz intro. Zero and one both take the singular.
 */
function questions(count: number): string {
  return `${count} ${count <= 1 ? 'pregunta' : 'preguntas'}`;
}
