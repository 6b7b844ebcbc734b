/*
 * Gives the Traditional Chinese texts for a page that does not exist.
 */
import type { Messages } from '../en';

export const notFound: Messages['notFound'] = {
  title: '頁面不存在',
  detail: '連結可能已失效，或者頁面已移到別處。',
  home: '返回首頁',
};
