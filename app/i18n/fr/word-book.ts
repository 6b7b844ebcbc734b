/*
 * French texts for the saved words: the sign-in gate, the list with its filters and empty states,
 * the review summary, and the actions on a word. Each filter that can come up empty has its own
 * message, so that having mastered everything isn't reported like an empty book. Functions insert
 * a word, count or time as the caller passes it.
 */
import type { Messages } from '../en';

export const wordBook: Messages['wordBook'] = {
  title: 'Mes mots',
  subtitle: "À réviser selon la courbe d'oubli",
  gate: {
    title: 'Connectez-vous pour voir vos mots',
    detail:
      "Vos mots enregistrés se synchronisent avec votre compte et reviennent en révision selon la courbe d'oubli.",
  },
  loading: 'Chargement de vos mots',
  loadFailed: 'Impossible de charger vos mots',
  loadFailedDetail: 'Vérifiez votre connexion et réessayez.',
  retry: 'Réessayer',
  empty: 'Votre carnet de mots est vide',
  emptyDetail: "Touchez un mot en lisant pour l'enregistrer, puis révisez-le ici.",
  readSomething: 'Lire un article',
  filters: {
    all: 'Tous',
    learning: 'En cours',
    mastered: 'Maîtrisés',
    label: (filter) => `Filtre : ${filter}`,
  },
  emptyLearning: 'Aucun mot en cours',
  emptyLearningDetail: 'Vous maîtrisez tous vos mots enregistrés. Bravo !',
  emptyMastered: 'Pas encore de mots maîtrisés',
  emptyMasteredDetail:
    'Les mots que vous réussissez régulièrement en révision, ou que vous marquez comme trop faciles, apparaissent ici.',
  summary: {
    eyebrow: 'Révision espacée',
    dueCaption: "Révisez d'abord les mots que vous risquez le plus d'oublier",
    // The `nextReview` phrases start in lower case so that they fit after this colon, as in
    // "Prochaine révision : dans 10 min".
    next: (when) => `Prochaine révision : ${when}`,
    autoCaption: 'Les mots enregistrés rejoignent automatiquement la file de révision',
    saved: 'Enregistrés',
    due: 'À réviser',
    start: 'Réviser',
    // Says the action and the number in one sentence; zero and one take the singular, so 1 gives
    // "1 mot à réviser".
    startLabel: (count) =>
      `Commencer la révision, ${count} ${count <= 1 ? 'mot à réviser' : 'mots à réviser'}`,
    stat: (label, value) => `${label} ${value}`,
  },
  nextReview: {
    soon: 'bientôt',
    minutes: (minutes) => `dans ${minutes} min`,
    // The time must arrive already formatted; this adds only the day and the preposition.
    today: (time) => `aujourd'hui à ${time}`,
    tomorrow: (time) => `demain à ${time}`,
  },
  row: {
    status: {
      new: 'Nouveau',
      learning: 'En cours',
      mastered: 'Maîtrisé',
    },
    hint: "Ouvre le mot. Appuyez longuement pour plus d'actions",
    sourceArticle: 'Article source',
    openSource: (word) => `Ouvrir l'article d'où vient ${word}`,
    play: (word) => `Écouter ${word}`,
    more: (word) => `Plus d'actions pour ${word}`,
    // The top of the scale, 5, is part of the text, so a change of scale has to be made here as
    // well. The level is neither capped nor rounded.
    memory: (level) => `Niveau de mémoire ${level} sur 5`,
  },
  actions: {
    close: 'Fermer les actions du mot',
    detail: 'Ouvrir le mot',
    article: "Ouvrir l'article source",
    reset: 'Réviser à nouveau',
    resetDetail: 'Efface sa progression et le remet dans la file de révision',
    remove: 'Retirer de mes mots',
    // The guillemets set the Japanese word apart from the French sentence around it.
    resetDone: (word) => `« ${word} » est de retour dans votre file de révision`,
    resetFailed: 'Impossible de le réinitialiser. Veuillez réessayer plus tard.',
    removed: (word) => `« ${word} » retiré de vos mots`,
    removeFailed: 'Impossible de le retirer. Veuillez réessayer plus tard.',
  },
};
