import type { Messages } from '../en';

export const shared: Messages['shared'] = {
  segmentPlay: {
    idle: '播放这一段',
    loading: '正在加载这一段的音频',
    playing: '暂停这一段',
    paused: '继续播放这一段',
  },
  closeSheet: (title) => `关闭${title}`,
  closePanel: '关闭面板',
  loadingArticles: '正在加载文章',
  playPronunciation: '播放发音',
  pausePronunciation: '暂停发音',
  cancelAudioLoading: '取消加载音频',
  retryAudio: '音频加载失败，点一下重试',
  signInWithApple: '通过 Apple 登录',
};
