import { sentenceBuilderEn } from './sentence-builder';
import { typingEn } from './typing';

export const dictionary = {
  tools: {
    wordBook: {
      title: 'My words',
      detail: 'Your saved words and progress',
    },
    review: {
      title: 'Smart review',
      detail: "Today's review, timed by a memory curve",
    },
    levelTest: {
      title: 'Level test',
      detail: 'Estimate your JLPT level in a few minutes',
    },
    kanaChart: {
      title: 'Kana chart',
      detail: 'Hiragana and katakana, with sounds and strokes',
    },
    strokes: {
      title: 'Stroke order',
      detail: 'Watch the strokes, then trace them',
    },
    textAudio: {
      title: 'Text to audio',
      detail: 'Hear any Japanese read aloud, with furigana',
    },
    translation: {
      title: 'Side by side',
      detail: 'Japanese and its translation, word by word',
    },
    furiganaConverter: {
      title: 'Furigana converter',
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
