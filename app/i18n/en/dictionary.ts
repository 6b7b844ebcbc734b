/*
 * Names and describes the study tools and words the prompts that ask a guest to sign in to some of
 * them. Titles aren't written here: they come from the shared title table or, for typing and
 * sentence building, from the tool's own texts, so a tool is renamed there and follows here. The
 * values are read while this module loads, so the modules it imports must not depend on it in
 * turn.
 */
import { TOOL_TITLES } from '../tool-titles';
import { sentenceBuilderEn } from './sentence-builder';
import { typingEn } from './typing';

/**
 * A tool and its gate share a key, such as wordBook or review. The kana chart, strokes, the
 * furigana converter and typing have no gate here.
 */
export const dictionary = {
  tools: {
    wordBook: {
      title: TOOL_TITLES.wordBook.en,
      detail: 'Your saved words and progress',
    },
    review: {
      title: TOOL_TITLES.review.en,
      detail: "Today's review, timed by a memory curve",
    },
    levelTest: {
      title: TOOL_TITLES.levelTest.en,
      detail: 'Estimate your JLPT level in a few minutes',
    },
    kanaChart: {
      title: TOOL_TITLES.kanaChart.en,
      detail: 'Hiragana and katakana, with sounds and strokes',
    },
    strokes: {
      title: TOOL_TITLES.strokes.en,
      detail: 'Watch the strokes, then trace them',
    },
    textAudio: {
      title: TOOL_TITLES.textAudio.en,
      detail: 'Hear any Japanese read aloud, with furigana',
    },
    translation: {
      title: TOOL_TITLES.translation.en,
      detail: 'Japanese and its translation, word by word',
    },
    furiganaConverter: {
      title: TOOL_TITLES.furiganaConverter.en,
      detail: 'Add furigana to any Japanese text',
    },
    typing: {
      title: typingEn.title,
      detail: typingEn.toolDetail,
    },
    sentence: {
      title: sentenceBuilderEn.title,
      detail: sentenceBuilderEn.toolDetail,
    },
  },
  gates: {
    sentence: sentenceBuilderEn.gate,
    wordBook: {
      title: 'Sign in to see your words',
      detail: 'Saved words sync with your website account.',
    },
    review: {
      title: 'Sign in to review',
      detail: 'Saved words come back for review on a memory curve.',
    },
    levelTest: {
      title: 'Sign in to take the level test',
      detail: 'Your result is used to recommend articles.',
    },
    textAudio: {
      title: 'Sign in to make audio',
      detail: 'What you generate is saved to your account.',
    },
    translation: {
      title: 'Sign in to compare translations',
      detail: 'Your comparisons are saved to your account.',
    },
  },
};
