/*
 * Words the Simplified Chinese sign-in prompts shown before article audio and word details,
 * stressing that registration is free.
 */
import type { accessLimitsEn } from '../en/access-limits';
import type { MessagesLike } from '../message-tree';

export const accessLimitsZh: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '登录后收听',
    signInDetail: '注册免费，登录后就能听文章朗读。',
  },
  word: {
    signInTitle: '登录后查看这个词',
    signInDetail: '注册免费，登录后就能看释义、例句，听发音。',
    signIn: '登录',
  },
};
