import type { MessagePack } from '../en';

/** The pack words these texts for the other phone platform; here stands what Android shows in their place. */
export const platformOverridesZh: MessagePack = {
  auth: {
    otpNote: '验证码登录只适用于已注册的邮箱。还没有账户？请先注册。',
  },
  update: {
    action: '下载新版本',
  },
  vocabulary: {
    toolEditor: {
      dragHint: '上下拖动即可移动。使用屏幕阅读器时，可以选择菜单里的「操作」。',
      footnote: '只保存在这台设备上。',
    },
  },
  feedbackSettings: {
    soundDetail: '跟随媒体音量播放',
  },
  notifications: {
    optIn: {
      deniedDetail: '想开的时候，可以在系统设置里打开。',
    },
  },
};
