/*
 * Gives the Korean labels of the main tabs and a search hint.
 */
import type { Messages } from '../en';

export const tabs: Messages['tabs'] = {
  articles: '글',
  vocabulary: '사전',
  me: '내 정보',
  search: '검색',
  searchHint: '단어, 읽기, 글 검색',
};
