import type { Messages } from '../en';

export const shared: Messages['shared'] = {
  segmentPlay: {
    idle: '播放這一段',
    loading: '正在載入這一段的音訊',
    playing: '暫停這一段',
    paused: '繼續播放這一段',
  },
  closeSheet: (title) => `關閉${title}`,
  closePanel: '關閉面板',
  loadingArticles: '正在載入文章',
  playPronunciation: '播放發音',
  pausePronunciation: '暫停發音',
  cancelAudioLoading: '取消載入音訊',
  retryAudio: '音訊載入失敗，點一下重試',
  signInWithApple: '透過 Apple 登入',
  systemDialogs: {
    share: '分享',
    copy: '複製',
    close: '關閉',
    notificationSettings: '通知設定',
    notificationSettingsDetail: '在手機上，這裡會開啟系統設定。在瀏覽器裡，通知設定在網址旁邊。',
    packageInstaller: '安裝程式',
    // The file name goes on its own line after the line break, so the display has to keep
    // newlines.
    packageInstallerDetail: (file) => `在手機上，系統安裝程式會開啟已下載並校驗的安裝包：\n${file}`,
  },
};
