import type { Messages } from '../en';

export const bookmarks: Messages['bookmarks'] = {
  articleGate: {
    title: 'Inicia sesión para guardar artículos',
    detail: 'Tus artículos guardados se sincronizan con tu cuenta web.',
  },
  wordGate: {
    title: 'Inicia sesión para guardar palabras',
    detail: 'Tus palabras guardadas se sincronizan con tu cuenta web.',
  },
};
