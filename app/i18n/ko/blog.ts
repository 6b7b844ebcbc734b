/*
 * Korean texts for the blog: the list, its cards, a single post, and the links, tables and media
 * inside it. Korean nouns need no plural form, so counts go straight into the sentence without a
 * choice. Dates, titles and terms are inserted as the caller passes them.
 */
import type { Messages } from '../en';

export const blog: Messages['blog'] = {
  list: {
    loading: '블로그 글을 불러오는 중',
    loadFailed: '블로그를 불러오지 못했어요',
    loadFailedDetail: '인터넷 연결을 확인하거나 아래로 당겨 새로고침하세요.',
    retry: '다시 시도',
    empty: '아직 블로그 글이 없어요',
    emptyDetail: '새 글이 게시되면 바로 여기에 나타나요.',
    end: '마지막 글까지 다 봤어요',
  },
  card: {
    minutes: (minutes) => `${minutes}분 읽기`,
    // Without a category its comma goes too: a title with 5 minutes gives the title and "5분 읽기"
    // alone.
    label: (title, category, minutes) =>
      category ? `${title}, ${category}, ${minutes}분 읽기` : `${title}, ${minutes}분 읽기`,
  },
  post: {
    title: '블로그',
    draft: '초안',
    loading: '글을 불러오는 중',
    notFound: '이 글은 볼 수 없어요',
    notFoundDetail: '게시가 중단되었거나 옮겨졌을 수 있어요.',
    loadFailed: '글을 불러오지 못했어요',
    loadFailedDetail: '인터넷 연결을 확인하고 다시 시도해 주세요.',
    retry: '다시 시도',
    // The date comes before the word for publishing, in Korean order, and must already be
    // formatted.
    published: (date) => `${date} 게시`,
    updated: (date) => `${date} 수정`,
    readingTime: (minutes) => `${minutes}분 읽기`,
    views: (count) => `조회 ${count}회`,
    relatedVocabulary: '이 글에 나온 단어',
    relatedVocabularyHint: '단어를 탭하면 뜻을 찾아볼 수 있어요',
    questions: '자주 묻는 질문',
    collection: '같은 주제의 글',
    previous: '이전 글',
    next: '다음 글',
    moreToRead: '더 읽어 보기',
    share: '이 글 공유하기',
  },
  document: {
    lookUp: (term) => `“${term}” 찾기`,
    openArticle: (text) => `글 열기: ${text}`,
    openLink: (text) => `링크 열기: ${text}`,
    table: '표, 옆으로 밀면 더 볼 수 있어요',
  },
  embed: {
    playSentence: '이 문장 듣기',
    playVideo: (title) => `영상 재생: ${title}`,
    youtube: 'YouTube',
    watchOnYoutube: (title) => `YouTube에서 보기: ${title}`,
  },
};
