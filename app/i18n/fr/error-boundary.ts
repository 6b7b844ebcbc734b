/*
 * Holds the French texts for the screen shown after a crash, with a retry and a way home.
 */
import type { Messages } from '../en';

export const errorBoundary: Messages['errorBoundary'] = {
  title: 'Un problème est survenu',
  detail: 'Cet écran a rencontré un problème, qui nous a été signalé. Veuillez réessayer.',
  retry: 'Réessayer',
  home: "Retour à l'accueil",
};
