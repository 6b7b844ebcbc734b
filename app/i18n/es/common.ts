import type { Messages } from '../en';

export const common: Messages['common'] = {
  cached: 'En caché',
  back: 'Volver',
  cancel: 'Cancelar',
  close: 'Cerrar',
  continue: 'Continuar',
  done: 'Listo',
  refresh: 'Actualizar',
  loading: 'Cargando',
  loadingMore: 'Cargando…',
  // No screen shows this.
  processing: 'En curso…',
  retryLater: 'Inténtalo de nuevo más tarde.',
  pageUnavailable: 'No se puede abrir esta página ahora',
};
