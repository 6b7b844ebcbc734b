/**
 * Sign-in prompts for article audio and for word details; only the word prompt carries a button
 * label.
 */
export const accessLimitsEn = {
  audio: {
    signInTitle: 'Sign in to listen',
    signInDetail: 'Article audio is free with an account.',
  },
  word: {
    signInTitle: 'Sign in to see this word',
    signInDetail: 'Meanings, examples and audio are free with an account.',
    signIn: 'Sign in',
  },
};
