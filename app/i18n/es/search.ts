/*
 * Holds the Spanish texts of the search screen: input, scopes, direct jumps, result rows and the
 * empty and error states. Functions only place a word or title into a label.
 */
import type { Messages } from '../en';

export const search: Messages['search'] = {
  placeholder: 'Kanji, kana, rōmaji, español o artículos',
  inputLabel: 'Buscar',
  clear: 'Borrar búsqueda',
  cancel: 'Cancelar',
  scopes: {
    all: 'Todo',
    vocabulary: 'Palabras',
    kana: 'Kana',
    article: 'Artículos',
    topic: 'Temas',
  },
  recent: 'Búsquedas recientes',
  clearRecent: 'Borrar',
  suggestions: 'Prueba a buscar',
  tools: 'Herramientas de aprendizaje',
  viewAll: 'Ver todo',
  viewAllLabel: (scope) => `Ver todo: ${scope}`,
  direct: {
    vocabulary: 'Ir a la palabra',
    kana: 'Ir al kana',
    // Labels the direct jump to a word, whereas the rows group below labels entries in the result
    // list.
    openVocabulary: (word) => `Abrir palabra ${word}`,
    openKana: (kana) => `Abrir kana ${kana}`,
  },
  searching: 'Buscando…',
  errorTitle: 'La búsqueda no está disponible ahora',
  errorDetail: 'Comprueba tu conexión e inténtalo de nuevo.',
  retry: 'Reintentar',
  emptyTitle: 'Sin resultados',
  emptyDetail: 'Prueba un kanji, un kana, un rōmaji como taberu o un significado en español.',
  rows: {
    // Worded like openKana in the direct group, so change both together.
    openKana: (kana) => `Abrir kana ${kana}`,
    openArticle: (title) => `Abrir artículo ${title}`,
    openTopic: (title) => `Abrir tema ${title}`,
  },
};
