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
};
