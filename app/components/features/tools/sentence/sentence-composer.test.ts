/*
 * Checks the plain functions behind the sentence builder: whether a text may be generated and
 * under which label, how picks become request words, how errors read, and how tokens are marked
 * and found. Nothing is rendered and no server is asked.
 */
import type { SentenceBuilderAccess, SentenceOutput } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { generateRequest, sentenceComposer } from './sentence-composer';
import { sentenceRequestError } from './sentence-errors';
import { outOfLevelWords, targetRanges, tokenAt } from './sentence-output';

const access: SentenceBuilderAccess = {
  enabled: true,
  activeId: null,
  dailyLimit: 10,
  quota: { remainingCount: 3 },
  resetsAt: '2027-01-02T00:00:00.000Z',
  minWords: 1,
  maxWords: 8,
  maxWordsInSentence: 4,
  defaultLevel: 'N4',
};

// Five words exceed maxWordsInSentence of 4, so the label turns to a paragraph although length is
// 'sentence'; generating stays possible because 5 is within maxWords of 8.
test.each([
  ['words and runs', access, 2, true, 'Build a sentence'],
  ['too many words for a sentence', access, 5, true, 'Build a paragraph'],
  ['no words', access, 0, false, 'Build a sentence'],
  ['a job that still runs', { ...access, activeId: 'a' }, 2, false, 'Build a sentence'],
  ['no run left', { ...access, quota: { remainingCount: 0 } }, 2, false, 'No runs left today'],
  ['no answer yet', undefined, 2, false, 'Build a sentence'],
])('with %s', (_, given, count, canGenerate, label) => {
  expect(sentenceComposer({ access: given, count, length: 'sentence', busy: false })).toMatchObject({
    canGenerate,
    label,
  });
});

test('a chosen pronunciation goes before a reading, and romaji is no reading', () => {
  const pick = { vocabularyId: null, reading: '', definition: '', jlptLevel: null };
  const picks = [
    { ...pick, text: '市場', pronunciationId: 'p', lockedReading: 'いちば' },
    { ...pick, text: '今日', lockedReading: ' きょう ' },
    { ...pick, text: '犬', lockedReading: 'inu' },
  ];
  // 市場 sends its pronunciation id without the locked reading, ' きょう ' is trimmed, and 'inu' is
  // dropped so that 犬 goes with its text alone.
  expect(generateRequest({ picks, language: 'en' }).words).toEqual([
    { text: '市場', pronunciationId: 'p' },
    { text: '今日', reading: 'きょう' },
    { text: '犬' },
  ]);
});

// The 3 and the empty string are left out of the message; without data it falls back to a general
// wording.
test.each([
  [{ message: 'SENTENCE_WORD_NOT_FOUND', data: { words: ['学校', 3, ''] } }, /: 学校$/],
  [{ message: 'SENTENCE_WORD_NOT_FOUND' }, /^One of the words/],
  [{ message: 'SENTENCE_TIMED_OUT' }, /our checks/],
  [{ message: 'DAILY_QUOTA_EXHAUSTED', code: 'TOO_MANY_REQUESTS' }, /today/],
])('%o is explained', (error, text) => expect(sentenceRequestError(error)).toMatch(text));

test('a picked word is marked whole and is never too hard', () => {
  const token = { lemma: '', word: true, outOfLevel: true };
  const output: SentenceOutput = {
    text: '憂鬱で食べた。憂鬱',
    reading: '',
    translation: '',
    language: 'en',
    level: 'N5',
    morphemes: [],
    targets: [{ word: '食べる', start: 3, end: 5, reading: '', sense: '', jlptLevel: null }],
    tokens: [
      { ...token, start: 0, end: 2, text: '憂鬱' },
      { ...token, start: 2, end: 3, text: 'で', outOfLevel: false },
      { ...token, start: 3, end: 6, text: '食べた', targetIndex: 0 },
      { ...token, start: 6, end: 7, text: '。', word: false, outOfLevel: false },
      { ...token, start: 7, end: 9, text: '憂鬱' },
    ],
  };
  // The target's own range, 3 to 5, covers 食べ; the mark runs to 6 because the token with
  // targetIndex 0 ends there.
  expect(targetRanges(output)).toEqual([{ start: 3, end: 6 }]);
  // 憂鬱 occurs twice but is listed once; 食べた is flagged outOfLevel too and stays out because it is
  // a target.
  expect(outOfLevelWords(output)).toEqual(['憂鬱']);
  // Token ends are exclusive: 5 is still in 食べた, 6 falls on 。, which is no word, and 9 is past the
  // text.
  expect([tokenAt(output, 5)?.text, tokenAt(output, 6), tokenAt(output, 9)]).toEqual([
    '食べた',
    undefined,
    undefined,
  ]);
});
