import { expect, test } from 'vitest';
import { lemmaReadingOf } from './lemma-reading';

test.each([
  // As it is said by itself, and not before a counter.
  [{ surface: '一', reading: 'いっ' }, 'いち'],
  [{ surface: '五十', reading: 'ごじゅっ' }, 'ごじゅう'],
  [{ surface: '三百', reading: 'さんびゃっ' }, 'さんびゃく'],
  [{ surface: '八', reading: 'はっ' }, 'はち'],
  [{ surface: 'えっ', reading: 'えっ' }, 'えっ'],
  [{ surface: '行っ', lemma: '行く', reading: 'いっ' }, 'いく'],
  [{ surface: '来', lemma: '来る', reading: 'き' }, 'くる'],
])('%o', (token, reading) => {
  expect(lemmaReadingOf(token)).toBe(reading);
});
