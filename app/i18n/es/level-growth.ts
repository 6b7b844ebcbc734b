/*
 * Words the suggestions to move a reader's level up or down, to confirm a level seen in their
 * reading, to undo a change and to take over a test result. Levels, counts and dates arrive as
 * arguments and are placed without checks; an accuracy goes through percent first. The choice of
 * which suggestion applies is not made here.
 */
import type { levelGrowthEn } from '../en/level-growth';
import type { MessagesLike } from '../message-tree';
import { percent } from '../percent';

export const levelGrowthEs: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: 'Prueba de nivel',
    title: (to) => `Prueba un artículo ${to}`,
    // The accuracy is passed on raw, because percent does the formatting; text that already
    // carries a percent sign must not be handed in. The nouns are fixed plurals, so the sentence
    // fits counts of two or more.
    detail: (count, from, accuracy) =>
      `Tus últimos ${count} cuestionarios de ${from} promedian ${percent(accuracy)}. El artículo de hoy sube un nivel para ver cómo te sientes. Tu nivel no cambia.`,
    action: 'Leerlo',
  },
  suggestUp: {
    kicker: 'Subir de nivel',
    title: (to) => `Ya puedes leer en ${to}`,
    // Used when there is no quiz accuracy to quote; detailWithQuiz is the same advice with the
    // figure added.
    detail: (to) =>
      `Leíste un artículo ${to} sin dificultad. Cambia a ${to} para adaptar tus lecturas y palabras nuevas.`,
    detailWithQuiz: (to, accuracy) =>
      `Leíste un artículo ${to} con ${percent(accuracy)} en el cuestionario. Cambia a ${to} para adaptar tus lecturas y palabras nuevas.`,
    action: (to) => `Cambiar a ${to}`,
  },
  suggestDown: {
    kicker: 'Ritmo más cómodo',
    title: (to) => `Prueba ${to} por un tiempo`,
    // Same argument order as the challenge detail: count, the level of those quizzes, then
    // accuracy.
    detail: (count, from, accuracy) =>
      `Tus últimos ${count} cuestionarios de ${from} promedian ${percent(accuracy)}. Leer con más fluidez mantiene el hábito; puedes volver a subir cuando quieras.`,
    action: (to) => `Cambiar a ${to}`,
  },
  confirmInferred: {
    kicker: 'Tu nivel',
    title: (level) => `Sueles leer en ${level}`,
    detail: (count, level) =>
      `${count} de tus últimas lecturas fueron de ${level}. Fíjalo como tu nivel para recibir artículos y palabras acordes.`,
    action: (level) => `Usar ${level}`,
  },
  notNow: 'Ahora no',
  notNowLabel: 'Ahora no, ocultar esta sugerencia un tiempo',
  hidden: 'Ocultado por ahora. Puedes cambiar tu nivel en Ajustes.',
  switched: (level) => `Tu nivel ahora es ${level}`,
  switchFailed: 'No se pudo cambiar tu nivel',
  undo: 'Deshacer',
  undone: (level) => `Volviste a ${level}`,
  celebrate: {
    eyebrow: 'Subiste de nivel',
    title: (to) => `Ahora lees en ${to}`,
    // The old level comes first and the new one second: N4, N3 gives "Subiste desde N4" and then
    // "ahora siguen N3".
    detail: (from, to) =>
      `Subiste desde ${from}. El artículo de hoy, tu lista de lectura y las palabras nuevas ahora siguen ${to}.`,
    reads: (from) => `Lecturas ${from}`,
    accuracy: 'Promedio de aciertos',
    primary: (to) => `Leer un artículo ${to}`,
    later: 'Más tarde',
  },
  revert: {
    row: (level) => `Volver a ${level}`,
    // The date is placed as it comes, so it must already be formatted for Spanish readers.
    detail: (date) => `Si el nuevo nivel te resulta exigente. Disponible hasta el ${date}`,
    done: (level) => `Tu nivel volvió a ser ${level}`,
    failed: 'No se pudo cambiar tu nivel',
  },
  sync: {
    title: (assessed) => `Tu prueba indica ${assessed}`,
    // The current level comes first and the tested one second; swapping them would offer the
    // reader the level they already have.
    detail: (current, assessed) =>
      `Tu nivel de lectura es ${current}. ¿Quieres usar ${assessed} para artículos y palabras nuevas?`,
    action: (assessed) => `Usar ${assessed}`,
    keep: (current) => `Mantener ${current}`,
    done: (assessed) => `Tu nivel ahora es ${assessed}`,
  },
  achievement: {
    name: 'Subir de nivel',
    detail: 'Subir un nivel de lectura al aceptar una sugerencia',
  },
};
