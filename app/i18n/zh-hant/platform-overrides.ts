import type { MessagePack } from '../en';

/** The pack words these texts for the other phone platform; here stands what Android shows in their place. */
export const platformOverridesZhHant: MessagePack = {
  auth: {
    otpNote: '驗證碼登入只適用於已註冊的電子信箱。還沒有帳戶？請先註冊。',
  },
  update: {
    action: '下載新版本',
  },
  vocabulary: {
    toolEditor: {
      dragHint: '上下拖曳即可移動。使用螢幕閱讀器時，可以選擇選單裡的「動作」。',
      footnote: '只儲存在這臺裝置上。',
    },
  },
  feedbackSettings: {
    soundDetail: '跟隨媒體音量播放',
  },
  notifications: {
    optIn: {
      deniedDetail: '想開的時候，可以在系統設定裡開啟。',
    },
  },
};
