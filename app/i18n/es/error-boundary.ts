/*
 * Supplies the Spanish texts of the error screen, typed against the matching group of the English
 * messages.
 */
import type { Messages } from '../en';

export const errorBoundary: Messages['errorBoundary'] = {
  title: 'Algo salió mal',
  detail: 'Esta pantalla tuvo un problema, que ya quedó registrado. Inténtalo de nuevo.',
  retry: 'Reintentar',
  home: 'Volver al inicio',
};
