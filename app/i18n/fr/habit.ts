/*
 * Gathers the French texts around the daily habit: the goal, the celebrations, the end of an
 * article, the quiz and the answer settings. The `today` and `review` branches come from their own
 * modules and are passed on under the same names. Counts here are compared as numbers with `<= 1`,
 * because French uses the singular for 0 as well as 1. The article count has a shared helper, used
 * both alone and inside the goal's summary.
 */
import type { habitEn } from '../en/habit';
import type { MessagesLike } from '../message-tree';
import { review } from './review';
import { today } from './today';

export const habitFr: MessagesLike<typeof habitEn> = {
  today,
  dailyGoal: {
    title: 'Objectif quotidien',
    detail: 'Un article compte une fois lu, écouté et le quiz fait.',
    articles: 'Articles par jour',
    articleCount: countedArticles,
    clearReviews: 'Terminer aussi les révisions du jour',
    clearReviewsDetail: "Mots des jours précédents, jusqu'à 20 par jour",
    // Adds the review part only when it is switched on: 2 and true give "2 articles + révisions",
    // 2 and false give "2 articles".
    value: (articles, clearReviews) => `${countedArticles(articles)}${clearReviews ? ' + révisions' : ''}`,
    save: 'Enregistrer',
    saved: 'Objectif quotidien enregistré',
    saveFailed: "Impossible d'enregistrer votre objectif quotidien",
  },
  celebrate: {
    article: 'Article terminé',
    articleDetail: 'Lu, écouté et quiz fait. Beau travail.',
    review: 'Révision terminée',
    learn: 'Nouveaux mots appris',
    day: 'Programme du jour terminé',
    dayDetail: 'Toutes les tâches sont faites. À demain.',
    newWords: 'Nouveaux mots',
    words: 'Mots',
    tasks: 'Tâches',
    accuracy: 'Précision',
    time: 'Temps',
    streak: 'Série',
    // Singular up to 1, so a first day reads "1 jour".
    streakDays: (days) => `${days} ${days <= 1 ? 'jour' : 'jours'}`,
    streakUp: '+1',
    // Anything under a minute is shown as "<1 min", so a short session never reads "0 min". From
    // 60 seconds on it rounds to the nearest minute: 89 gives "1 min", 90 gives "2 min".
    duration: (seconds) => (seconds < 60 ? '<1 min' : `${Math.round(seconds / 60)} min`),
    continue: 'Continuer',
    close: 'Fermer',
  },
  answerFeedback: {
    // The phrase doesn't change with the count, so no singular form is needed.
    combo: (count) => `${count} d'affilée`,
  },
  readerEnd: {
    finished: 'Article terminé',
    reachedEnd: 'Vous êtes arrivé à la fin',
    quizPrompt: 'Quelques questions rapides montrent ce que vous avez compris.',
    wordsPrompt: 'Enregistrez les nouveaux mots ; la révision de demain les ancrera.',
    quizResults: 'Voir les résultats du quiz',
    // The count follows the dot as a side note, and the noun agrees with it: 1 gives "Faire le
    // quiz · 1 question".
    takeQuiz: (count) => `Faire le quiz · ${count} ${count <= 1 ? 'question' : 'questions'}`,
    keyWords: (count) => `Revoir les mots clés · ${count}`,
    next: 'Suivant',
    nextArticle: (title) => `Suivant : ${title}`,
    nextMeta: (level, minutes) => `${level} · ${minutes} min`,
    previous: 'Précédent',
    related: 'Articles associés',
    loadingNext: 'Recherche de votre prochain article',
    rateApp: 'Noter Wendle',
    rateAppHint: "Ouvre l'App Store pour écrire un avis",
    rateCard: {
      title: 'Vous aimez Wendle ?',
      body: "Une note rapide sur l'App Store aide d'autres apprenants à nous trouver.",
      cta: "Noter sur l'App Store",
      dismiss: 'Plus tard',
    },
  },
  review,
  quiz: {
    title: 'Quiz de lecture',
    close: 'Fermer le quiz de lecture',
    // Two counts and one total share this line, and "juste" follows the correct answers, not the
    // total: 2 answered of 5 with 1 correct gives "2 sur 5 répondues · 1 juste".
    progress: (answered, count, correct) =>
      `${answered} sur ${count} répondues · ${correct} ${correct <= 1 ? 'juste' : 'justes'}`,
    intro: (count) => `${count} ${count <= 1 ? 'question' : 'questions'} pour vérifier votre compréhension`,
    signInTitle: 'Connectez-vous pour valider le quiz',
    signInDetail: 'Connectez-vous pour enregistrer vos réponses et vos progrès.',
    submit: 'Valider les réponses',
    // Noun and adjective change together: 1 gives "1 question restante", 3 gives "3 questions
    // restantes".
    unanswered: (count) => `${count} ${count <= 1 ? 'question restante' : 'questions restantes'}`,
    signInToSubmit: 'Se connecter pour valider',
    submitFailed: 'Impossible de valider le quiz',
    tryLater: 'Veuillez réessayer plus tard',
    // The correct answers come first and are set against the answered ones. The adjective stays
    // plural because it belongs to the group after "sur": 1 of 5 reads "1 sur 5 justes".
    allDone: (correct, answered) => `Terminé · ${correct} sur ${answered} justes`,
    hideTranslation: 'Masquer la traduction',
    showTranslation: 'Afficher la traduction',
  },
  feedbackSettings: {
    section: 'Apprentissage',
    sound: 'Sons de réponse',
    // Never shown: what Android says stands in platform-overrides.ts.
    soundDetail: "Coupés quand l'iPhone est en mode silencieux",
    haptics: 'Vibrations',
  },
};

/**
 * Passed as `articleCount` itself and called by `value`, so the picker and the summary word the
 * count alike. As a function declaration it can be used above this point.
 */
function countedArticles(count: number): string {
  return `${count} ${count <= 1 ? 'article' : 'articles'}`;
}
