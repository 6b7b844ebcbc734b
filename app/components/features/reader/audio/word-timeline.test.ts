import { expect, test } from 'vitest';
import { tokenizeSegment } from '../text/reader-tokens';
import type { AudioTrack } from './article-tracks';
import { buildWordTimeline } from './word-timeline';

const unmarked = { keyWords: new Set<string>(), terms: [], savedWords: new Set<string>() };

/** The tokens, one a character, that each timed word lights up. */
function spoken(text: string, ...tracks: { text?: string; words: string[]; estimated?: boolean }[]) {
  const timelines = buildWordTimeline(
    tracks.map(
      ({ words, estimated, text: trackText = text }): AudioTrack => ({
        segmentId: 's',
        text: trackText,
        url: 'a.mp3',
        words: words.map((word, index) => ({
          text: word,
          startTimeMs: index * 100,
          endTimeMs: index * 100 + 90,
        })),
        timingSource: estimated ? 'sentence-estimate' : 'provider',
      }),
    ),
    new Map([['s', text]]),
    new Map([['s', tokenizeSegment(text, null, unmarked)]]),
  );
  return timelines.map(({ words }) => words.map((word) => [word.tokenIndexes, word.sentenceTokenIndexes]));
}

test.each([
  ['repeated words, one after the other', '山の上の家', ['の', 'の'], [[1], [3]]],
  ['words written with spaces on either side', '今 日は', ['今日', 'は'], [[0, 2], [3]]],
  ['a mark, which is not spoken', '猫。猫', ['猫', '。', '猫'], [[0], [2]]],
  ['a word that only stands earlier, and the one behind it', '犬と猫', ['猫', '犬', '猫'], [[2]]],
])('finds %s', (_, text, words, tokenIndexes) => {
  expect(spoken(text, { words })).toEqual([tokenIndexes.map((indexes) => [indexes, []])]);
});

test('looks for the words of a second track behind the text of the first', () => {
  const tracks = [
    { text: '猫と犬。', words: ['猫'] },
    { text: '犬と猫。', words: ['犬', '猫'] },
  ];
  expect(spoken('猫と犬。犬と猫。', ...tracks)).toEqual([
    [[[0], []]],
    [
      [[4], []],
      [[6], []],
    ],
  ]);
});

test('where times are a guess, the whole sentence is known, with its marks', () => {
  expect(spoken('猫。犬も。', { words: ['猫', '犬も'], estimated: true })).toEqual([
    [
      [[0], [0, 1]],
      [
        [2, 3],
        [2, 3, 4],
      ],
    ],
  ]);
});
