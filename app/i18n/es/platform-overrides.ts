/*
 * Lists just the texts that differ by platform, nested under the same keys as in the Spanish pack.
 * An entry has to sit at the same path as the text it stands in for, so moving a key in the pack
 * means moving it here too.
 */
import type { MessagePack } from '../en';

/** The pack words these texts for the other phone platform; here stands what Android shows in their place. */
export const platformOverridesEs: MessagePack = {
  auth: {
    otpNote:
      'Los códigos por correo solo funcionan para direcciones ya registradas. ¿Aún no tienes cuenta? Regístrate primero.',
  },
  update: {
    action: 'Descargar actualización',
  },
  vocabulary: {
    toolEditor: {
      dragHint:
        'Arrastra hacia arriba o abajo para mover. Con un lector de pantalla, usa su menú de acciones.',
      footnote: 'Se guarda solo en este dispositivo.',
    },
  },
  settings: {
    appLanguage: {
      system: 'Igual que el dispositivo',
      // The language name is placed unchanged: "español" gives "Igual que el dispositivo
      // (español)".
      systemValue: (language) => `Igual que el dispositivo (${language})`,
    },
  },
  feedbackSettings: {
    soundDetail: 'Suena al volumen multimedia',
  },
  notifications: {
    optIn: {
      deniedDetail: 'Puedes activarlas en cualquier momento en los ajustes del sistema.',
    },
  },
};
