/*
 * Supplies the French wording for suggestions to move a reader's level up or down, and for what
 * follows: the confirmation, the undo, the celebration and the later way back. Each suggestion
 * groups its kicker, title, detail and action, and the level names are inserted as given. The
 * functions only build sentences; deciding which suggestion applies is left to the caller.
 */
import type { levelGrowthEn } from '../en/level-growth';
import type { MessagesLike } from '../message-tree';
import { percent } from '../percent';

export const levelGrowthFr: MessagesLike<typeof levelGrowthEn> = {
  challenge: {
    kicker: 'Test de palier',
    title: (to) => `Essayez un article ${to}`,
    // The sentence is plural throughout, so count should be two or more. accuracy goes raw into
    // percent, and the text adds no sign of its own.
    detail: (count, from, accuracy) =>
      `Vos ${count} derniers quiz ${from} atteignent ${percent(accuracy)} en moyenne. L'article du jour est un cran au-dessus pour tester vos sensations. Votre niveau reste inchangé.`,
    action: 'Le lire',
  },
  suggestUp: {
    kicker: 'Niveau supérieur',
    title: (to) => `Vous pouvez lire du ${to} maintenant`,
    detail: (to) =>
      `Vous avez lu un article ${to} sans difficulté. Passez au ${to} pour adapter vos lectures et nouveaux mots.`,
    // Stands in for detail when a quiz score exists. Here the level comes first and the score
    // second.
    detailWithQuiz: (to, accuracy) =>
      `Vous avez lu un article ${to} avec ${percent(accuracy)} au quiz. Passez au ${to} pour adapter vos lectures et nouveaux mots.`,
    action: (to) => `Passer au ${to}`,
  },
  suggestDown: {
    kicker: 'Rythme plus doux',
    title: (to) => `Essayez le ${to} quelque temps`,
    detail: (count, from, accuracy) =>
      `Vos ${count} derniers quiz ${from} atteignent ${percent(accuracy)}. Une lecture plus fluide garde le plaisir intact ; vous pourrez remonter à tout moment.`,
    action: (to) => `Passer au ${to}`,
  },
  confirmInferred: {
    kicker: 'Votre niveau',
    title: (level) => `Vous lisez surtout du ${level}`,
    detail: (count, level) =>
      `${count} de vos dernières lectures étaient en ${level}. Définissez-le comme votre niveau pour recevoir des articles et mots adaptés.`,
    action: (level) => `Choisir ${level}`,
  },
  notNow: 'Plus tard',
  notNowLabel: 'Plus tard, masquer cette suggestion un moment',
  hidden: 'Masqué pour le moment. Vous pouvez changer votre niveau dans les réglages.',
  switched: (level) => `Votre niveau est maintenant ${level}`,
  switchFailed: 'Impossible de changer votre niveau',
  undo: 'Annuler',
  undone: (level) => `Retour au ${level}`,
  celebrate: {
    eyebrow: 'Niveau supérieur',
    title: (to) => `Vous lisez maintenant du ${to}`,
    // The old level comes first: ('N4', 'N3') reads as progress from N4, with articles and words
    // now following N3.
    detail: (from, to) =>
      `Progression depuis ${from}. L'article du jour, votre file de lecture et les nouveaux mots suivent désormais ${to}.`,
    reads: (from) => `Lectures ${from}`,
    accuracy: 'Moyenne aux quiz',
    primary: (to) => `Lire un article ${to}`,
    later: 'Plus tard',
  },
  revert: {
    row: (level) => `Revenir au ${level}`,
    // The date is placed unchanged after "Jusqu'au", so it must arrive already written out in
    // French.
    detail: (date) => `Si le nouveau niveau semble exigeant. Jusqu'au ${date}`,
    done: (level) => `Votre niveau est de nouveau ${level}`,
    failed: 'Impossible de changer votre niveau',
  },
  sync: {
    title: (assessed) => `Votre test indique ${assessed}`,
    // Current level first, test result second; swapped, the question would offer the level the
    // reader already has.
    detail: (current, assessed) =>
      `Votre niveau de lecture est ${current}. Utiliser ${assessed} pour les articles et nouveaux mots ?`,
    action: (assessed) => `Utiliser ${assessed}`,
    keep: (current) => `Garder ${current}`,
    done: (assessed) => `Votre niveau est maintenant ${assessed}`,
  },
  achievement: {
    name: 'Niveau supérieur',
    detail: "Monter d'un niveau de lecture suite à une suggestion",
  },
};
