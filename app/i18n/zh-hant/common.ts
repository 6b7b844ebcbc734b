/*
 * Gives the short Traditional Chinese labels and status texts that aren't tied to one feature.
 */
import type { Messages } from '../en';

export const common: Messages['common'] = {
  cached: '已快取',
  back: '返回',
  cancel: '取消',
  close: '關閉',
  continue: '繼續',
  done: '完成',
  refresh: '重新整理',
  loading: '正在載入',
  loadingMore: '正在載入更多',
  // No screen shows this.
  processing: '處理中…',
  retryLater: '請稍後再試。',
  pageUnavailable: '頁面暫時無法開啟',
};
