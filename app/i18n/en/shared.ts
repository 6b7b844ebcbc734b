export const shared = {
  segmentPlay: {
    idle: 'Play this passage',
    loading: "Loading this passage's audio",
    playing: 'Pause this passage',
    paused: 'Resume this passage',
  },
  closeSheet: (title: string) => `Close ${title}`,
  closePanel: 'Close panel',
  loadingArticles: 'Loading articles',
  playPronunciation: 'Play pronunciation',
  pausePronunciation: 'Pause pronunciation',
  cancelAudioLoading: 'Cancel audio loading',
  retryAudio: 'Audio failed. Tap to try again',
  signInWithApple: 'Sign in with Apple',
};
