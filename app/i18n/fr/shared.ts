/*
 * Collects French texts that several screens can use: passage playback, closing panels, audio
 * states and the system dialogs imitated in a browser.
 */
import type { Messages } from '../en';

export const shared: Messages['shared'] = {
  segmentPlay: {
    idle: 'Lire ce passage',
    loading: "Chargement de l'audio de ce passage",
    playing: 'Mettre ce passage en pause',
    paused: 'Reprendre ce passage',
  },
  // The title follows directly, without an article, so it should read well after 'Fermer'.
  closeSheet: (title) => `Fermer ${title}`,
  closePanel: 'Fermer le panneau',
  loadingArticles: 'Chargement des articles',
  playPronunciation: 'Écouter la prononciation',
  pausePronunciation: 'Mettre la prononciation en pause',
  cancelAudioLoading: "Annuler le chargement de l'audio",
  retryAudio: "Échec de l'audio. Touchez pour réessayer",
  signInWithApple: 'Se connecter avec Apple',
  systemDialogs: {
    share: 'Partager',
    copy: 'Copier',
    close: 'Fermer',
    notificationSettings: 'Réglages des notifications',
    notificationSettingsDetail:
      "Ici, un téléphone ouvre ses propres réglages. Dans un navigateur, ils se trouvent à côté de l'adresse de la page.",
    packageInstaller: "Programme d'installation",
    // The file name sits on its own line after \n; the view has to preserve line breaks for that
    // to show.
    packageInstallerDetail: (file) =>
      `Ici, le programme d'installation du système ouvrirait le paquet téléchargé et vérifié :\n${file}`,
  },
};
