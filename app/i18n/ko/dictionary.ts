/*
 * Korean texts for the list of tools and for the sign-in requests in front of some of them. Titles
 * come from `TOOL_TITLES` or from the tool's own texts, so a tool is renamed there and not here.
 * The details are written here, except for typing and the sentence builder, which bring their own.
 */
import type { Messages } from '../en';
import { TOOL_TITLES } from '../tool-titles';
import { sentenceBuilderKo } from './sentence-builder';
import { typingKo } from './typing';

/**
 * The imported titles are read once, while this object is built, so those modules must have loaded
 * first. A tool without an entry under `gates`, such as `kanaChart`, has no sign-in text here.
 */
export const dictionary: Messages['dictionary'] = {
  tools: {
    wordBook: {
      title: TOOL_TITLES.wordBook.ko,
      detail: '저장한 단어와 학습 진도',
    },
    review: {
      title: TOOL_TITLES.review.ko,
      detail: '기억 곡선에 맞춘 오늘의 복습',
    },
    levelTest: {
      title: TOOL_TITLES.levelTest.ko,
      detail: '몇 분 만에 급수 확인',
    },
    kanaChart: {
      title: TOOL_TITLES.kanaChart.ko,
      detail: '가나의 발음과 획순',
    },
    strokes: {
      title: TOOL_TITLES.strokes.ko,
      detail: '획순 보고 따라 쓰기',
    },
    textAudio: {
      title: TOOL_TITLES.textAudio.ko,
      detail: '후리가나와 함께 듣기',
    },
    translation: {
      title: TOOL_TITLES.translation.ko,
      detail: '단어별로 번역 비교',
    },
    furiganaConverter: {
      title: TOOL_TITLES.furiganaConverter.ko,
      detail: '후리가나 자동으로 달기',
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
