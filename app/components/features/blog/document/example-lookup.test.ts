/*
 * Checks how terms cut an example and which word a tap finds in it, with tokens and without.
 */
import { expect, test } from 'vitest';
import { analysed, MORPHEMES } from '@/components/shared/ruby/testing/analysed';
import { exampleLookupAt, splitExampleHighlights } from './example-lookup';

const { eat, masu, past, stop, tokyo } = MORPHEMES;

// Brackets mark the terms. A longer term beats a shorter one, and blanks and duplicates don't
// count.
test.each([
  [['勉強', '勉強します'], '毎日 [勉強します]'],
  [[' 勉強 ', '勉強', ''], '毎日 [勉強] します'],
  [['犬'], '毎日勉強します'],
  [['毎日', 'ます'], '[毎日] 勉強し [ます]'],
])('the terms %j cut the sentence', (terms, shown) => {
  const pieces = splitExampleHighlights('毎日勉強します', terms);
  expect(pieces.map(({ text, term }) => (term === null ? text : `[${term}]`)).join(' ')).toBe(shown);
});

const tokens = analysed(tokyo, ['で', 'で', '助詞 格助詞'], eat, masu, past, stop);
const sentence = '東京で食べました。';

// Offsets count from 0, so 5 is the ま of 食べました, and the whole inflected word is found. The
// sentence ends at 9.
test.each([
  ['a noun', 1, { text: '東京', reading: 'とうきょう' }],
  ['an inflected verb', 5, { text: '食べる', reading: 'たべる', surface: '食べました' }],
  ['a full stop', 8, null],
  ['beyond the end', 9, null],
])('a tap on %s', (_, offset, lookup) => {
  expect(exampleLookupAt(sentence, tokens, ['食べる'], offset)).toEqual(lookup);
});

// 食べ covers 3 and 4; the offsets on either side miss it.
test.each([
  [2, null],
  [3, { text: '食べ', reading: '' }],
  [5, null],
])('without tokens only a term can be looked up: offset %s', (offset, lookup) => {
  expect(exampleLookupAt(sentence, null, ['食べ'], offset)).toEqual(lookup);
});
