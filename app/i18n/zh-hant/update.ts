/*
 * Words the app update in Traditional Chinese, from the prompt through download, checksum and
 * installation, with a separate text for each way it can fail.
 */
import type { Messages } from '../en';

export const update: Messages['update'] = {
  title: '請更新 Wendle',
  detail: '目前版本已停止支援。請更新到最新版本，繼續閱讀。',
  // Never shown: what Android says stands in platform-overrides.ts.
  action: '前往 App Store 更新',
  currentVersion: (version) => `目前版本 ${version}`,
  promptTitle: 'Wendle 有新版本',
  promptDetail: (version) => `${version} 版已就緒，更新後即可使用最新改進。`,
  whatsNew: '更新內容',
  later: '稍後',
  downloadInstall: '下載並安裝',
  // Null means the progress is unknown and leaves out the figure. The strict comparison keeps 0 as
  // 0%, and 42 gives 正在下載… 42%.
  downloading: (percent) => (percent === null ? '正在下載…' : `正在下載… ${percent}%`),
  verifying: '正在校驗安裝包…',
  install: '安裝更新',
  cancel: '取消',
  retry: '重試',
  downloadFailed: '下載沒有完成。請檢查網路連線後重試。',
  storageFailed: '手機剩餘空間不足，無法下載更新。請清理一些空間，或改用瀏覽器下載。',
  verifyFailed: '安裝包已下載，但無法在這支手機上校驗。請改用瀏覽器下載。',
  memoryFailed: '校驗安裝包時手機記憶體不足。請改用瀏覽器下載。',
  checksumFailed: '下載的安裝包已損壞，已為你刪除。請重試。',
  installFailed: '安裝程式沒有開啟。請重試，或改用瀏覽器下載更新。',
  openInBrowser: '改用瀏覽器下載',
  installPermission:
    '首次更新時，安卓會詢問是否允許 Wendle 安裝應用程式：開啟“允許來自此來源的應用”，再回來完成安裝。你的帳戶和閱讀進度都會保留。',
};
