/*
 * Holds the French texts for saving articles and words: a sign-in prompt for each, and a message
 * for when an article could not be saved.
 */
import type { Messages } from '../en';

export const bookmarks: Messages['bookmarks'] = {
  articleGate: {
    title: 'Connectez-vous pour enregistrer des articles',
    detail: 'Vos articles enregistrés se synchronisent avec votre compte web.',
  },
  articleFailed: "Impossible d'enregistrer l'article. Veuillez réessayer plus tard.",
  wordGate: {
    title: 'Connectez-vous pour enregistrer des mots',
    detail: 'Vos mots enregistrés se synchronisent avec votre compte web.',
  },
};
