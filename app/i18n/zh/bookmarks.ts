/*
 * Words the Simplified Chinese sign-in prompts for saving articles and words.
 */
import type { Messages } from '../en';

export const bookmarks: Messages['bookmarks'] = {
  articleGate: {
    title: '登录后收藏文章',
    detail: '收藏的文章会与网站账户同步。',
  },
  articleFailed: '文章收藏失败，请稍后再试。',
  wordGate: {
    title: '登录后收藏词汇',
    detail: '收藏的词汇会与网站账户同步。',
  },
};
