/*
 * Supplies the short Spanish labels of the app's tabs.
 */
import type { Messages } from '../en';

export const tabs: Messages['tabs'] = {
  articles: 'Artículos',
  vocabulary: 'Diccio',
  me: 'Yo',
  search: 'Buscar',
  searchHint: 'Busca palabras, lecturas y artículos',
};
