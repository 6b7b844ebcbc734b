/*
 * Collects short Simplified Chinese labels for general actions, loading states and a page that
 * cannot open.
 */
import type { Messages } from '../en';

export const common: Messages['common'] = {
  cached: '已缓存',
  back: '返回',
  cancel: '取消',
  close: '关闭',
  continue: '继续',
  done: '完成',
  refresh: '刷新',
  loading: '正在加载',
  loadingMore: '正在加载更多',
  // No screen shows this.
  processing: '处理中…',
  retryLater: '请稍后再试。',
  pageUnavailable: '页面暂时无法打开',
};
