/*
 * Provides the French texts of the daily plan: the header with streak and goal, the task cards,
 * level suggestions, the reading queue and the version for guests. Task cards often come in two
 * states, with one title or detail for open work and another for finished work. Counts choose
 * their own singular or plural, and levels and weekdays are inserted as the caller supplies them.
 */
import type { Messages } from '../en';
import { spacedPercent } from '../percent';

export const today: Messages['today'] = {
  loadFailed: 'Impossible de charger le programme du jour',
  loadFailedDetail: 'Vérifiez votre connexion, puis réessayez.',
  retry: 'Réessayer',
  minutes: (minutes) => `${minutes} min`,
  done: 'Terminé',
  taskDone: (label) => `${label}, terminé`,
  header: {
    // Zero has to be tested first. It would also pass days <= 1 and read '0 jour de suite' in
    // place of the friendlier sentence. After that, 1 gives '1 jour de suite' and 4 gives '4 jours
    // de suite'.
    streak: (days) =>
      days === 0 ? 'Pas encore de série' : `${days} ${days <= 1 ? 'jour' : 'jours'} de suite`,
    streakHint: 'Terminez un article (lecture, écoute, quiz) pour la prolonger.',
    goal: 'Objectif du jour',
    // The noun agrees with the goal and not with the number done: (1, 3) gives '1 sur 3 articles',
    // (0, 1) gives '0 sur 1 article'.
    articles: (done, goal) => `${done} sur ${goal} ${goal <= 1 ? 'article' : 'articles'}`,
    extra: (count) => `+${count} en plus`,
    reviewsCleared: 'Révisions terminées',
    reviewsPending: 'Révisions à faire',
    goalMet: 'Objectif atteint',
    editGoal: "Ajuster l'objectif quotidien",
    week: 'Cette semaine',
    dayChecked: (weekday) => `${weekday} : lu`,
    dayMissed: (weekday) => `${weekday} : pas de lecture`,
  },
  steps: {
    read: 'lire',
    audio: 'écouter',
    quiz: 'quiz',
    // steps is one string, already joined. With the separator below, two open steps read 'Encore à
    // faire : lire · quiz', which is why the step names above are in lower case.
    remaining: (steps) => `Encore à faire : ${steps}`,
    separator: ' · ',
  },
  tasks: {
    setLevel: {
      kicker: 'Pour commencer',
      title: 'Définissez votre niveau',
      detail: 'Un test de 3 minutes, ou choisissez vous-même',
    },
    continueReading: {
      kicker: 'Continuer la lecture',
    },
    reviewDue: {
      kicker: 'Révision',
      title: (count) => `Réviser ${count} ${count <= 1 ? 'mot' : 'mots'}`,
      // Noun and participle change together, so the whole phrase is switched: '1 mot révisé', '4
      // mots révisés'.
      doneTitle: (reviewed) => `${reviewed} ${reviewed <= 1 ? 'mot révisé' : 'mots révisés'}`,
      detail: (backlog) =>
        `${backlog} ${backlog <= 1 ? 'mot en attente' : 'mots en attente'} des jours précédents`,
      doneDetail: 'Les révisions du jour sont terminées',
    },
    todayArticle: {
      kicker: 'Article du jour',
      reason: {
        // The key is the reason an article was chosen, and the arguments depend on it.
        // current_level, inferred_level and default_level take just the level; the other three
        // take the level being left first and the article's level second.
        current_level: (level) => `Sélectionné pour votre niveau, ${level}`,
        // ('N4', 'N3') gives 'Un cran au-dessus de N4 : vous êtes prêt pour N3'; reversed
        // arguments would announce the wrong level.
        level_up: (fromLevel, level) => `Un cran au-dessus de ${fromLevel} : vous êtes prêt pour ${level}`,
        level_down: (fromLevel, level) =>
          `Une lecture ${level} plus douce après quelques quiz ${fromLevel} exigeants`,
        inferred_level: (level) => `${level}, comme vos dernières lectures`,
        default_level: (level) => `Un démarrage en douceur au niveau ${level}`,
        level_exhausted: (fromLevel, level) =>
          `Vous avez lu tous les articles ${fromLevel}, voici du ${level}`,
      },
    },
    learnNewWords: {
      kicker: 'Nouveaux mots',
      // The level follows the noun: (5, 'N4') gives 'Apprendre 5 nouveaux mots N4'.
      title: (count, level) => `Apprendre ${count} ${count <= 1 ? 'nouveau mot' : 'nouveaux mots'} ${level}`,
      detail: 'Rien à réviser : le bon moment pour de nouveaux mots',
      doneDetail: (learned) => `${learned} ${learned <= 1 ? 'nouveau mot' : 'nouveaux mots'} aujourd'hui`,
    },
  },
  levelEvent: {
    upTitle: (level) => `Vous pouvez lire du ${level} maintenant`,
    // Takes the article count last, after the accuracy, which spacedPercent formats. Both counts
    // have plural wording only, so they should be two or more.
    upDetail: (quizzes, fromLevel, accuracy, articles) =>
      `Vos ${quizzes} derniers quiz ${fromLevel} atteignent ${spacedPercent(accuracy)} en moyenne sur ${articles} articles.`,
    downTitle: (level) => `Essayez le ${level} quelque temps`,
    downDetail: (quizzes, fromLevel, accuracy) =>
      `Vos ${quizzes} derniers quiz ${fromLevel} ont une moyenne de ${spacedPercent(accuracy)}. Une lecture plus fluide garde le plaisir intact.`,
    switchTo: (level) => `Passer au ${level}`,
    notNow: 'Plus tard',
    switched: (level) => `Votre niveau est maintenant ${level}`,
    switchFailed: 'Impossible de changer votre niveau',
  },
  allDone: {
    title: "Tout est fait pour aujourd'hui",
    // With nothing finished, a sentence about tasks replaces the count, because '0 article
    // terminé' would clash with the title above it. With 2 it begins '2 articles terminés'.
    detail: (finished) =>
      finished > 0
        ? `${finished} ${finished <= 1 ? 'article terminé' : 'articles terminés'}. Continuez si le cœur vous en dit.`
        : 'Toutes vos tâches sont faites. Continuez si vous le souhaitez.',
  },
  queue: {
    title: 'Continuer à lire',
    upNext: 'À lire aussi',
    loadMore: "Chargement d'autres articles",
    exhausted: 'Vous avez tout lu à ce niveau. Sur le blog :',
    blogTitle: 'Sur le blog',
    empty: 'Rien de nouveau à lire pour le moment.',
  },
  setLevel: {
    title: 'Choisissez votre niveau',
    detail: "L'article du jour et les nouveaux mots le suivent. Vous pouvez en changer à tout moment.",
    takeTest: 'Faire le test de 3 minutes',
    saved: (level) => `Niveau défini sur ${level}`,
    saveFailed: "Impossible d'enregistrer votre niveau",
  },
  guest: {
    title: 'Sélection du jour',
    level: (level) => `Votre niveau : ${level}`,
    changeLevel: 'Changer de niveau',
    pickLevel: 'Choisissez votre niveau',
    more: 'Plus à ce niveau',
    signInTitle: 'Un programme chaque jour',
    signInDetail:
      'Connectez-vous pour une série, des révisions et des progrès synchronisés avec le site web.',
    signIn: 'Se connecter',
    empty: "Pas encore d'articles à ce niveau.",
  },
};
