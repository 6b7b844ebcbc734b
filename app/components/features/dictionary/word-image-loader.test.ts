/*
 * Checks how the loader splits and answers requests made at the same moment, and which texts count
 * as picturable. Fake fetchers stand in for the server, and the real gathering delay runs.
 */
import type { WordImage } from '@wendle/common/contract';
import { expect, it, vi } from 'vitest';
import { createWordImageLoader, isPicturable } from './word-image-loader';

const imageOf = (id: string): WordImage => ({
  id,
  url: '',
  thumbUrl: '',
  alt: {},
  depictionWord: id,
  depictionReading: null,
  depictionNote: null,
  senseGloss: {},
});

it('asks for 130 words that come at once in three requests, a language apart', async () => {
  // Leaves w7 out of its answer, as for a word that has no picture.
  const fetchImages = vi.fn(async (words: { text: string }[], _locale: string) =>
    words
      .filter(({ text }) => text !== 'w7')
      .map(({ text }) => ({ text, reading: '', image: imageOf(text) })),
  );
  const load = createWordImageLoader(fetchImages);
  const words = Array.from({ length: 130 }, (_, index) => `w${index}`);
  const images = await Promise.all(words.map((text) => load({ text }, 'en')));
  // 130 words fill two batches of 60 and leave 10 for the third.
  expect(fetchImages.mock.calls.map(([asked]) => asked.length)).toEqual([60, 60, 10]);
  expect(images[129]?.id).toBe('w129');
  // A word missing from a successful answer resolves to null and doesn't reject.
  expect(images[7]).toBeNull();

  // The first three calls are skipped below. The words a and c share the English request although
  // the French b was asked between them.
  await Promise.all([load({ text: 'a' }, 'en'), load({ text: 'b' }, 'fr'), load({ text: 'c' }, 'en')]);
  expect(fetchImages.mock.calls.slice(3).map(([asked, locale]) => [asked.length, locale])).toEqual([
    [2, 'en'],
    [1, 'fr'],
  ]);
});

// 61 words make one batch of 60, which throws, and one of a single word. Only the 60 may reject;
// w60 still gets its picture.
it('lets a request that fails take only its own words with it', async () => {
  const load = createWordImageLoader(async (words) => {
    if (words.length === 60) throw new Error('offline');
    return words.map(({ text }) => ({ text, reading: '', image: imageOf(text) }));
  });
  const asked = Array.from({ length: 61 }, (_, index) => load({ text: `w${index}` }, 'en'));
  const results = await Promise.allSettled(asked);
  expect(results.filter(({ status }) => status === 'rejected')).toHaveLength(60);
  expect(results[60]).toMatchObject({ value: { id: 'w60' } });
});

// The mark 々 counts as Han script, so 人々 passes. A leading space fails, since the check doesn't
// trim.
it.each([
  ['東京', true],
  ['人々', true],
  ['食べる', false],
  ['', false],
  [' 猫', false],
])('%j can have a picture: %s', (text, expected) => {
  expect(isPicturable(text)).toBe(expected);
});
