/*
 * Holds the short French texts that many screens share, such as button labels and loading notes,
 * so they must make sense without any context.
 */
import type { Messages } from '../en';

export const common: Messages['common'] = {
  cached: 'En cache',
  back: 'Retour',
  cancel: 'Annuler',
  close: 'Fermer',
  continue: 'Continuer',
  done: 'Terminé',
  refresh: 'Actualiser',
  loading: 'Chargement',
  loadingMore: 'Chargement…',
  // No screen shows this.
  processing: 'En cours…',
  retryLater: 'Veuillez réessayer plus tard.',
  pageUnavailable: "Impossible d'ouvrir cette page pour l'instant",
};
