/*
 * Collects Simplified Chinese texts that belong to no single screen, such as playback states,
 * closing panels and dialogs standing in for system ones.
 */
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
  systemDialogs: {
    share: '分享',
    copy: '复制',
    close: '关闭',
    notificationSettings: '通知设置',
    notificationSettingsDetail: '在手机上，这里会打开系统设置。在浏览器里，通知设置在网址旁边。',
    packageInstaller: '安装程序',
    // The line break sets the file name apart from the sentence; a display that collapses newlines
    // would run them together.
    packageInstallerDetail: (file) => `在手机上，系统安装程序会打开已下载并校验的安装包：\n${file}`,
  },
};
