import type { Messages } from '../en';
import { sentenceBuilderKo } from './sentence-builder';
import { typingKo } from './typing';

export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: '내 단어장',
      detail: '저장한 단어와 학습 진도',
    },
    review: {
      title: '스마트 복습',
      detail: '기억 곡선에 맞춘 오늘의 복습',
    },
    levelTest: {
      title: '급수 테스트',
      detail: '몇 분 만에 알아보는 내 JLPT 급수',
    },
    kanaChart: {
      title: '가나 표',
      detail: '히라가나와 가타카나의 발음과 획순',
    },
    strokes: {
      title: '획순',
      detail: '획순을 보고 직접 따라 쓰기',
    },
    textAudio: {
      title: '텍스트 음성 변환',
      detail: '어떤 일본어든 후리가나와 함께 듣기',
    },
    translation: {
      title: '번역 대조',
      detail: '일본어와 번역을 단어별로 나란히 보기',
    },
    furiganaConverter: {
      title: '후리가나 변환기',
      detail: '어떤 일본어 텍스트에든 후리가나 달기',
    },
    typing: {
      title: typingKo.title,
      detail: typingKo.toolDetail,
    },
    sentence: {
      title: sentenceBuilderKo.title,
      detail: sentenceBuilderKo.toolDetail,
    },
  },
  gates: {
    sentence: sentenceBuilderKo.gate,
    wordBook: {
      title: '내 단어장을 보려면 로그인하세요',
      detail: '저장한 단어는 웹사이트 계정과 동기화돼요.',
    },
    review: {
      title: '복습하려면 로그인하세요',
      detail: '저장한 단어를 기억 곡선에 맞춰 복습해요.',
    },
    levelTest: {
      title: '급수 테스트를 하려면 로그인하세요',
      detail: '테스트 결과는 추천 글 난이도에 반영돼요.',
    },
    textAudio: {
      title: '오디오를 만들려면 로그인하세요',
      detail: '생성한 오디오는 계정에 안전하게 저장돼요.',
    },
    translation: {
      title: '번역을 대조하려면 로그인하세요',
      detail: '대조한 내용은 계정에 저장돼요.',
    },
  },
};
