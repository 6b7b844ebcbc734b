/*
 * Holds the Korean wording of search: the input, its scopes, direct hits, result rows, and the
 * empty and failed states. The functions put a scope, word or title into an action label.
 */
import type { Messages } from '../en';

export const search: Messages['search'] = {
  placeholder: '한자, 가나, 로마자, 한국어 또는 글 검색',
  inputLabel: '검색',
  clear: '검색어 지우기',
  cancel: '취소',
  scopes: {
    all: '전체',
    vocabulary: '단어',
    kana: '가나',
    article: '글',
    topic: '주제',
  },
  recent: '최근 검색',
  clearRecent: '지우기',
  suggestions: '이렇게 검색해 보세요',
  tools: '학습 도구',
  viewAll: '전체 보기',
  // Takes the displayed scope name, not its key: 단어 gives "단어 전체 보기".
  viewAllLabel: (scope) => `${scope} 전체 보기`,
  direct: {
    vocabulary: '단어로 바로 가기',
    kana: '가나로 바로 가기',
    // The word 단어 after the quotes sets this apart from openKana, since a single kana may be
    // offered as both.
    openVocabulary: (word) => `“${word}” 단어 열기`,
    openKana: (kana) => `“${kana}” 가나 열기`,
  },
  searching: '검색 중',
  errorTitle: '지금은 검색할 수 없어요',
  errorDetail: '인터넷 연결을 확인하고 다시 시도해 주세요.',
  retry: '다시 시도',
  emptyTitle: '검색 결과가 없어요',
  emptyDetail: '한자, 가나, 로마자(예: taberu) 또는 한국어 뜻으로 검색해 보세요.',
  rows: {
    openKana: (kana) => `“${kana}” 가나 열기`,
    // The title follows a colon, so a title of any form fits without a particle.
    openArticle: (title) => `글 열기: ${title}`,
    openTopic: (title) => `주제 열기: ${title}`,
  },
};
