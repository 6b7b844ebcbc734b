import type { MessagePack } from '.';

/** The pack words these texts for the other phone platform; here stands what Android shows in their place. */
export const platformOverridesEn: MessagePack = {
  auth: {
    otpNote: 'Email codes only work for registered addresses. No account yet? Sign up first.',
  },
  update: {
    action: 'Download the update',
  },
  vocabulary: {
    toolEditor: {
      dragHint: 'Drag up or down to move. With a screen reader, use its actions menu.',
      footnote: 'Saved on this device only.',
    },
  },
  settings: {
    appLanguage: {
      system: 'Same as device',
      systemValue: (language) => `Same as device (${language})`,
    },
  },
  feedbackSettings: {
    soundDetail: 'Plays at your media volume',
  },
  notifications: {
    optIn: {
      deniedDetail: 'You can turn them on in system Settings whenever you like.',
    },
  },
};
