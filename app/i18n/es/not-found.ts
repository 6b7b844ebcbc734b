/*
 * Supplies the Spanish texts of the page shown for an unknown address.
 */
import type { Messages } from '../en';

export const notFound: Messages['notFound'] = {
  title: 'Esta página no existe',
  detail: 'Puede que el enlace haya caducado o que la página haya cambiado de lugar.',
  home: 'Volver al inicio',
};
