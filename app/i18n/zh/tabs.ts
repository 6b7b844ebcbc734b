/*
 * Names the tabs in Simplified Chinese and words the search hint.
 */
import type { Messages } from '../en';

export const tabs: Messages['tabs'] = {
  articles: '文章',
  vocabulary: '词典',
  me: '我的',
  search: '搜索',
  searchHint: '搜索词汇、读音和文章',
};
