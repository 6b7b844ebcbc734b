/*
 * Holds the Chinese texts of the app update: the screen for a version no longer supported, the
 * prompt for a new one, and the download, check and installation with their failures.
 */
import type { Messages } from '../en';

export const update: Messages['update'] = {
  title: '请更新 Wendle',
  detail: '当前版本已停止支持。请更新到最新版本，继续阅读。',
  // Never shown: what Android says stands in platform-overrides.ts.
  action: '前往 App Store 更新',
  currentVersion: (version) => `当前版本 ${version}`,
  promptTitle: 'Wendle 有新版本',
  promptDetail: (version) => `${version} 版已就绪，更新后即可使用最新改进。`,
  whatsNew: '更新内容',
  later: '稍后',
  downloadInstall: '下载并安装',
  // Null means that no percentage is known. The test is against null because 0 is a real value and
  // has to show as 0%.
  downloading: (percent) => (percent === null ? '正在下载…' : `正在下载… ${percent}%`),
  verifying: '正在校验安装包…',
  install: '安装更新',
  cancel: '取消',
  retry: '重试',
  downloadFailed: '下载没有完成。请检查网络连接后重试。',
  storageFailed: '手机剩余空间不足，无法下载更新。请清理一些空间，或改用浏览器下载。',
  verifyFailed: '安装包已下载，但无法在这台手机上校验。请改用浏览器下载。',
  memoryFailed: '校验安装包时手机内存不足。请改用浏览器下载。',
  checksumFailed: '下载的安装包已损坏，已为你删除。请重试。',
  installFailed: '安装程序没有打开。请重试，或改用浏览器下载更新。',
  openInBrowser: '改用浏览器下载',
  installPermission:
    '首次更新时，安卓会询问是否允许 Wendle 安装应用：打开“允许来自此来源的应用”，再返回完成安装。你的账户和阅读进度都会保留。',
};
