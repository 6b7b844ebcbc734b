/*
 * Gives the Traditional Chinese sign-in prompts and failure message for saving articles and words.
 */
import type { Messages } from '../en';

export const bookmarks: Messages['bookmarks'] = {
  articleGate: {
    title: '登入後收藏文章',
    detail: '收藏的文章會與網站帳戶同步。',
  },
  articleFailed: '文章收藏失敗，請稍後再試。',
  wordGate: {
    title: '登入後收藏詞彙',
    detail: '收藏的詞彙會與網站帳戶同步。',
  },
};
