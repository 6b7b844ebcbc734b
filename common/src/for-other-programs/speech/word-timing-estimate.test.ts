/*
 * Checks the estimated times of words by hand-computed numbers, with and without tokens and
 * measured pauses. The expected times follow from the speech window divided by the beats.
 */
import { expect, test } from 'vitest';
import { estimateSentenceWordTimings } from './word-timing-estimate';

const timings = (sentence: Parameters<typeof estimateSentenceWordTimings>[0]) =>
  estimateSentenceWordTimings(sentence).map((word) => [word.text, word.startTimeMs, word.endTimeMs]);
const weather = { text: '今日は晴れ、明日は雨。', range: { start: 0, end: 11 }, durationMs: 3000 };

test('without an analysis, every letter takes its share between the silences', () => {
  expect(timings({ text: 'はい', range: { start: 0, end: 2 }, durationMs: 1000 })).toEqual([
    ['は', 150, 500],
    ['い', 500, 850],
  ]);
  // The weights add up to 15, and the silences take 450 ms at both ends. That leaves 2100 ms, or
  // 140 ms a beat.
  const words = timings(weather);
  expect(words[0]).toEqual(['今', 450, 730]);
  expect(words[4]).toEqual(['れ、', 1430, 1570]);
  expect(words.at(-1)).toEqual(['雨。', 2270, 2550]);
  expect(timings({ ...weather, durationMs: 0 })).toEqual([]);
});

test('a measured pause falls between two words', () => {
  const activity = { speechStartMs: 200, speechEndMs: 2800, pauses: [{ startMs: 1300, endMs: 1600 }] };
  const words = timings({ ...weather, activity });
  expect(words[0]?.[1]).toBe(200);
  // The middle of the pause lies at 7.2 beats, so it goes to the end of 晴 at beat 7 and not after
  // れ、 at beat 8.
  expect(words[3]?.[2]).toBe(1300);
  expect(words[4]?.slice(0, 2)).toEqual(['れ、', 1600]);
  expect(words.at(-1)?.[2]).toBe(2800);
});

test('words weigh as many beats as their readings, and keep the brackets around them', () => {
  const text = '猫。「東京」へ！';
  const token = (surface: string, start: number, reading: string, pos = '名詞') => ({
    surface,
    start,
    reading,
    pos,
  });
  const tokens = [
    token('猫', 0, 'ねこ'),
    token('。', 1, '', '記号'),
    token('「', 2, '', '記号'),
    token('東京', 3, 'とうきょう'),
    token('」', 5, '', '記号'),
    token('へ', 6, 'へ', '助詞'),
    token('！', 7, '', '記号'),
  ];
  // とうきょう has four beats and へ one, so 1400 ms give 280 ms a beat. The tokens before the range add
  // no weight.
  expect(timings({ text, range: { start: 2, end: 8 }, durationMs: 2000, tokens })).toEqual([
    ['「東京」', 300, 1420],
    ['へ！', 1420, 1700],
  ]);
});
