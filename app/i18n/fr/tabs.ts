/*
 * Gives the French tab labels and the hint for search.
 */
import type { Messages } from '../en';

export const tabs: Messages['tabs'] = {
  articles: 'Articles',
  vocabulary: 'Dico',
  me: 'Moi',
  search: 'Chercher',
  searchHint: 'Recherche des mots, des lectures et des articles',
};
