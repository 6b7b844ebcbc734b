import type { Messages } from '../en';

export const shared: Messages['shared'] = {
  segmentPlay: {
    idle: 'Reproducir este pasaje',
    loading: 'Cargando el audio de este pasaje',
    playing: 'Pausar este pasaje',
    paused: 'Reanudar este pasaje',
  },
  // Takes the title of the sheet being closed, so "Ajustes" gives "Cerrar Ajustes".
  closeSheet: (title) => `Cerrar ${title}`,
  closePanel: 'Cerrar panel',
  loadingArticles: 'Cargando artículos',
  playPronunciation: 'Escuchar pronunciación',
  pausePronunciation: 'Pausar pronunciación',
  cancelAudioLoading: 'Cancelar la carga del audio',
  retryAudio: 'El audio falló. Toca para reintentar',
  signInWithApple: 'Iniciar sesión con Apple',
  systemDialogs: {
    share: 'Compartir',
    copy: 'Copiar',
    close: 'Cerrar',
    notificationSettings: 'Ajustes de notificaciones',
    notificationSettingsDetail:
      'Aquí un teléfono abre sus propios ajustes. En un navegador están junto a la dirección de la página.',
    packageInstaller: 'Instalador de paquetes',
    // The line break puts the file name on its own line; the view has to keep line breaks for that
    // to show.
    packageInstallerDetail: (file) =>
      `Aquí el instalador del sistema abriría el paquete descargado y comprobado:\n${file}`,
  },
};
