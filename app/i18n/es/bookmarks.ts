import type { Messages } from '../en';

export const bookmarks: Messages['bookmarks'] = {
  articleGate: {
    title: 'Inicia sesión para guardar artículos',
    detail: 'Tus artículos guardados se sincronizan con tu cuenta web.',
  },
  articleFailed: 'No se pudo guardar el artículo. Inténtalo de nuevo más tarde.',
  wordGate: {
    title: 'Inicia sesión para guardar palabras',
    detail: 'Tus palabras guardadas se sincronizan con tu cuenta web.',
  },
};
