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
  systemDialogs: {
    share: 'Share',
    copy: 'Copy',
    close: 'Close',
    notificationSettings: 'Notification settings',
    notificationSettingsDetail:
      "Here a phone opens its own settings. In a browser they are beside the page's address.",
    packageInstaller: 'Package installer',
    packageInstallerDetail: (file: string) =>
      `Here the system's installer would open the package that was downloaded and checked:\n${file}`,
  },
};
