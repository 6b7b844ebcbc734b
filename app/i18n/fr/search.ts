/*
 * Holds the French texts of the search screen, from the empty field and its scopes to results,
 * errors and the accessible labels of rows.
 */
import type { Messages } from '../en';

export const search: Messages['search'] = {
  placeholder: 'Kanji, kana, rōmaji, français ou articles',
  inputLabel: 'Rechercher',
  clear: 'Effacer la recherche',
  cancel: 'Annuler',
  scopes: {
    all: 'Tout',
    vocabulary: 'Mots',
    kana: 'Kana',
    article: 'Articles',
    topic: 'Thèmes',
  },
  recent: 'Recherches récentes',
  clearRecent: 'Effacer',
  suggestions: 'Idées de recherche',
  tools: "Outils d'apprentissage",
  viewAll: 'Tout voir',
  // scope is the translated name and not its key: 'Mots' gives 'Tout voir : Mots'. The colon
  // avoids having to fit an article to each name.
  viewAllLabel: (scope) => `Tout voir : ${scope}`,
  direct: {
    vocabulary: 'Aller au mot',
    kana: 'Aller au kana',
    openVocabulary: (word) => `Ouvrir le mot ${word}`,
    openKana: (kana) => `Ouvrir le kana ${kana}`,
  },
  searching: 'Recherche…',
  errorTitle: 'Recherche indisponible pour le moment',
  errorDetail: 'Vérifiez votre connexion et réessayez.',
  retry: 'Réessayer',
  emptyTitle: 'Aucun résultat',
  emptyDetail: 'Essayez un kanji, un kana, un rōmaji comme taberu, ou un sens en français.',
  rows: {
    // Worded like direct.openKana, so change both together.
    openKana: (kana) => `Ouvrir le kana ${kana}`,
    openArticle: (title) => `Ouvrir l'article ${title}`,
    openTopic: (title) => `Ouvrir le thème ${title}`,
  },
};
