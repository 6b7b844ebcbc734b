/*
 * Holds the French texts for the article screens: tabs, header, list, cards, the suggested next
 * article and the filters. Fixed texts are plain strings, while those with a count, date, level or
 * title are functions that return the finished sentence. Counts that may arrive already formatted
 * are compared as text, since French uses the singular for both 0 and 1. The type comes from the
 * `articles` branch of the shared messages, so keys and parameters are set there.
 */
import type { Messages } from '../en';

export const articles: Messages['articles'] = {
  tabs: {
    next: 'À suivre',
    nextShort: 'Suivant',
    library: 'Articles',
    blog: 'Blog',
  },
  header: {
    filter: 'Filtrer les articles',
    // The number is written into the singular text, as it can only be 1 there; 3 gives "Filtrer
    // les articles, 3 filtres actifs". The entry above serves when no count is wanted.
    filterActive: (count) =>
      count === 1 ? 'Filtrer les articles, 1 filtre actif' : `Filtrer les articles, ${count} filtres actifs`,
    // `String` lets a number and a ready-made text take the same path: 1 and "1" both give "Série
    // de 1 jour, ouvrir l'historique". The text also says what a tap does.
    streak: (days) =>
      `Série de ${days} ${['0', '1'].includes(String(days)) ? 'jour' : 'jours'}, ouvrir l'historique`,
    // Noun and participle agree, so the whole phrase is chosen. A grouped "1 204" or a dash
    // standing for an absent count matches neither "0" nor "1" and takes the plural.
    read: (count) =>
      `${count} ${['0', '1'].includes(String(count)) ? 'article lu' : 'articles lus'}, ouvrir l'historique`,
    historyGate: {
      title: 'Connectez-vous pour suivre votre série',
      detail: 'Vos progrès de lecture et votre série se synchronisent avec votre compte web.',
    },
  },
  list: {
    loadFailed: 'Impossible de charger les articles',
    loadFailedDetail: 'Vérifiez votre connexion ou tirez vers le bas pour recharger.',
    retry: 'Réessayer',
    emptyFiltered: 'Aucun article ne correspond à ces filtres',
    emptyFilteredDetail: 'Essayez un autre palier ou niveau JLPT.',
    empty: "Pas encore d'articles",
    emptyDetail: 'Les nouveaux articles apparaissent ici dès leur publication.',
    clearFilters: 'Effacer les filtres',
    end: 'Vous êtes arrivé à la fin',
  },
  card: {
    video: 'Vidéo',
    minutes: (minutes) => `${minutes} min`,
    // The same text comparison as in the header: 0 gives "0 lecture", 2 gives "2 lectures".
    views: (count) => `${count} ${['0', '1'].includes(String(count)) ? 'lecture' : 'lectures'}`,
    // Puts the read state into words after the level, as in "N4, lu".
    levelRead: (level) => `${level}, lu`,
    // The date goes in as it comes, so it must already be formatted in French.
    published: (date) => `Publié le ${date}`,
  },
  next: {
    recommended: 'Recommandé pour vous',
    read: 'Lu',
    start: 'Commencer la lecture',
    readAgain: 'Relire',
    // Joins a button's action to the article it acts on, with the space that French sets before a
    // colon: "Relire : " and then the title.
    action: (action, title) => `${action} : ${title}`,
    heroDetail: "Un article en japonais à votre niveau, plein d'expressions réelles en contexte.",
    // No screen shows these two.
    keepReading: 'Continuer à lire',
    browseAll: 'Parcourir tous les articles',
    loadFailedDetail: 'Vérifiez votre connexion et réessayez.',
    empty: "Rien à lire pour l'instant",
    emptyFilteredDetail: "Aucune recommandation avec ces filtres. Essayez-en d'autres.",
    emptyDetail: 'Les articles apparaissent ici dès leur publication.',
    loading: 'Chargement des articles recommandés',
    // "min" is the same in singular and plural, so no count check is needed: N3 and 1 give "N3 · 1
    // min".
    rowDetail: (level, minutes) => `${level} · ${minutes} min`,
  },
  filters: {
    title: 'Filtrer les articles',
    subtitle: 'Trouvez la lecture idéale du jour',
    close: 'Fermer les filtres',
    done: 'OK',
    reset: 'Réinitialiser',
    resetLabel: 'Réinitialiser les filtres',
    ability: {
      title: 'Niveau de lecture',
      all: 'Tous niveaux',
      allDetail: 'Parcourir tous les articles',
      beginner: 'Débutant',
      intermediate: 'Intermédiaire',
      advanced: 'Avancé',
      expert: 'Expert',
    },
    jlpt: {
      title: 'Niveau JLPT',
      all: 'Tous',
      // Names the scale along with the level, so the option makes sense when read without its
      // heading.
      option: (level) => `Niveau JLPT : ${level}`,
    },
    preferences: {
      title: 'Personnalisé',
      recommend: 'Recommandés pour moi',
      recommendDetail: "Afficher d'abord les articles de votre niveau actuel",
      recommendLocked: 'Connectez-vous pour utiliser les recommandations',
      unread: 'Non lus uniquement',
      unreadDetail: 'Masquer les articles que vous avez terminés',
      unreadLocked: 'Connectez-vous pour filtrer les articles non lus',
      needsSignIn: 'Connexion requise',
    },
    gate: {
      title: 'Connectez-vous pour les filtres personnels',
      detail: 'Les filtres Recommandés et Non lus se synchronisent avec votre compte web.',
    },
    saveFailed: "Impossible d'enregistrer vos réglages de lecture",
    saveFailedDetail: "Les filtres restent actifs jusqu'à la fermeture de l'app.",
  },
};
