import type { accessLimitsEn } from '../en/access-limits';
import type { MessagesLike } from '../message-tree';

export const accessLimitsEs: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: 'Inicia sesión para escuchar',
    signInDetail: 'El audio de los artículos es gratis con una cuenta.',
  },
  word: {
    signInTitle: 'Inicia sesión para ver esta palabra',
    signInDetail: 'Los significados, los ejemplos y el audio son gratis con una cuenta.',
    signIn: 'Iniciar sesión',
  },
};
