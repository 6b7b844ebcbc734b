/*
 * Korean texts that ask a visitor to sign in before listening to an article or looking up a word.
 */
import type { accessLimitsEn } from '../en/access-limits';
import type { MessagesLike } from '../message-tree';

export const accessLimitsKo: MessagesLike<typeof accessLimitsEn> = {
  audio: {
    signInTitle: '로그인하고 듣기',
    signInDetail: '무료로 가입하고 로그인하면 글 낭독 오디오를 들을 수 있어요.',
  },
  word: {
    signInTitle: '로그인하고 단어 보기',
    signInDetail: '무료로 가입하고 로그인하면 뜻과 예문을 보고 발음을 들을 수 있어요.',
    signIn: '로그인',
  },
};
