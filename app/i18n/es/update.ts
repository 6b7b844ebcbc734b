/*
 * Holds the Spanish texts for updating the app: the notice that a version is no longer supported,
 * the offer of a newer one, and the steps of downloading, checking and installing it. The failure
 * texts differ by what the reader can do next: a broken or damaged download says to try again,
 * while a failed check or a lack of memory sends the reader to the browser. Keep that advice in
 * step with the `retry` and `openInBrowser` labels.
 */
import type { Messages } from '../en';

export const update: Messages['update'] = {
  title: 'Actualiza Wendle',
  detail: 'Esta versión ya no es compatible. Actualiza a la más reciente para seguir leyendo.',
  // Never shown: what Android says stands in platform-overrides.ts.
  action: 'Actualizar en el App Store',
  currentVersion: (version) => `Versión instalada ${version}`,
  promptTitle: 'Nueva versión de Wendle',
  promptDetail: (version) =>
    `La versión ${version} está lista. Actualiza para disfrutar de las últimas mejoras.`,
  whatsNew: 'Novedades',
  later: 'Más tarde',
  downloadInstall: 'Descargar e instalar',
  // Compared with null, not tested for truth, because 0 is a real percentage: null gives
  // "Descargando…" with no figure, while 0 gives "Descargando… 0 %".
  downloading: (percent) => (percent === null ? 'Descargando…' : `Descargando… ${percent} %`),
  verifying: 'Comprobando la descarga…',
  install: 'Instalar actualización',
  cancel: 'Cancelar',
  retry: 'Reintentar',
  downloadFailed: 'La descarga no terminó. Comprueba tu conexión e inténtalo de nuevo.',
  storageFailed:
    'No hay espacio libre suficiente para la actualización. Libera espacio o descárgala en el navegador.',
  verifyFailed:
    'La actualización se descargó, pero no se pudo comprobar en este teléfono. Descárgala en el navegador.',
  memoryFailed:
    'Este teléfono se quedó sin memoria al comprobar la actualización. Descárgala en el navegador.',
  checksumFailed: 'El archivo descargado estaba dañado y se eliminó. Inténtalo de nuevo.',
  installFailed: 'No se abrió el instalador. Inténtalo de nuevo o descarga la actualización en el navegador.',
  openInBrowser: 'Descargar en el navegador',
  installPermission:
    'La primera vez, Android pide permiso para instalar desde Wendle: activa «Permitir desde esta fuente» y vuelve para terminar. Tu cuenta y tu progreso se conservan.',
};
