/*
 * Names the tabs in Traditional Chinese and words the search hint.
 */
import type { Messages } from '../en';

export const tabs: Messages['tabs'] = {
  articles: '文章',
  vocabulary: '詞典',
  me: '我的',
  search: '搜尋',
  searchHint: '搜尋詞彙、讀音和文章',
};
