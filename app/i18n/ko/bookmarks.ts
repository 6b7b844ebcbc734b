/*
 * Korean texts for saving articles and words: the sign-in requests and the message when saving an
 * article fails.
 */
import type { Messages } from '../en';

export const bookmarks: Messages['bookmarks'] = {
  articleGate: {
    title: '글을 저장하려면 로그인하세요',
    detail: '저장한 글은 웹사이트 계정과 동기화돼요.',
  },
  articleFailed: '글을 저장하지 못했어요. 잠시 후 다시 시도해 주세요.',
  wordGate: {
    title: '단어를 저장하려면 로그인하세요',
    detail: '저장한 단어는 웹사이트 계정과 동기화돼요.',
  },
};
