import type { MessagePack } from '../en';

/** The pack words these texts for the other phone platform; here stands what Android shows in their place. */
export const platformOverridesFr: MessagePack = {
  auth: {
    otpNote:
      "Les codes par e-mail fonctionnent uniquement pour les adresses déjà inscrites. Pas encore de compte ? Inscrivez-vous d'abord.",
  },
  update: {
    action: 'Télécharger la mise à jour',
  },
  vocabulary: {
    toolEditor: {
      dragHint: "Glissez vers le haut ou le bas. Avec un lecteur d'écran, utilisez son menu Actions.",
      footnote: 'Enregistré uniquement sur cet appareil.',
    },
  },
  settings: {
    appLanguage: {
      system: "Identique à l'appareil",
      systemValue: (language) => `Identique à l'appareil (${language})`,
    },
  },
  feedbackSettings: {
    soundDetail: 'Joue au volume multimédia',
  },
  notifications: {
    optIn: {
      deniedDetail: 'Vous pouvez les activer à tout moment dans les réglages système.',
    },
  },
};
