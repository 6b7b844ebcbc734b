/*
 * Holds the French texts that ask a reader to sign in before hearing an article's audio or opening
 * a word; only the word prompt carries its own button label.
 */
import type { accessLimitsEn } from '../en/access-limits';
import type { MessagesLike } from '../message-tree';

export const accessLimitsFr: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: 'Connectez-vous pour écouter',
    signInDetail: "L'audio des articles est gratuit avec un compte.",
  },
  word: {
    signInTitle: 'Connectez-vous pour voir ce mot',
    signInDetail: 'Les sens, les exemples et le son sont gratuits avec un compte.',
    signIn: 'Se connecter',
  },
};
