/*
 * Gives the Traditional Chinese prompts that ask for a sign-in before listening to an article or
 * viewing a word.
 */
import type { accessLimitsEn } from '../en/access-limits';
import type { MessagesLike } from '../message-tree';

export const accessLimitsZhHant: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '登入後收聽',
    signInDetail: '免費註冊，登入後就能收聽文章朗讀。',
  },
  word: {
    signInTitle: '登入後檢視這個詞',
    signInDetail: '免費註冊，登入後就能看釋義、例句，聽發音。',
    signIn: '登入',
  },
};
