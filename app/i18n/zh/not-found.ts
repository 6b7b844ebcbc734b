/*
 * Gives the Simplified Chinese texts for a page that does not exist.
 */
import type { Messages } from '../en';

export const notFound: Messages['notFound'] = {
  title: '页面不存在',
  detail: '链接可能已失效，或者页面已移到别处。',
  home: '返回首页',
};
