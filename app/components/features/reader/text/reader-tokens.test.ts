/*
 * Checks how a segment's text becomes tokens, when two token lists count as equal, and what a
 * lookup asks for. The tests share one analysed sentence, whose six morphemes become four tokens
 * because the verb and its endings join into one word. Marks are passed in with each call, so a
 * test varies them without touching the sentence.
 */
import type { KeyVocabularyItem } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { analysed, MORPHEMES } from '@/components/shared/ruby/testing/analysed';
import { lookupRequestForToken } from '../word/lookup-request';
import { sameTokens, tokenizeSegment } from './reader-tokens';

const { city, eat, masu, past, stop, tokyo, topic } = MORPHEMES;
const sentence = analysed(tokyo, topic, eat, masu, past, stop);
const text = '東京は食べました。';
/**
 * Marks nothing, so that a test which spreads it changes one kind of mark only.
 */
const unmarked = { keyWords: new Set<string>(), terms: [], savedWords: new Set<string>() };

test('marks words by their own form or their dictionary form, and never a symbol', () => {
  // The full stop is listed as both a key word and a saved word, to show that its kind outweighs
  // either set. The verb is saved as 食べる and must be found through its lemma.
  const tokens = tokenizeSegment(text, sentence, {
    keyWords: new Set(['東京', '。']),
    terms: [],
    savedWords: new Set(['食べる', '。']),
  });
  expect(tokens.map((token) => [token.text, token.isKeyVocabulary, token.isBookmarked])).toEqual([
    ['東京', true, false],
    ['は', false, false],
    ['食べました', false, true],
    ['。', false, false],
  ]);
  expect(tokens.map((token) => token.isLookupCandidate)).toEqual([true, true, true, false]);
});

test.each([
  ['missing', null],
  ['stale', analysed(city)],
  ['empty', []],
])('cuts a text whose tokens are %s into its characters', (_, stored) => {
  // 𠮷 takes two UTF-16 units, so 田 starts at 2 although it is the second character.
  const tokens = tokenizeSegment('𠮷田', stored, unmarked);
  expect(tokens).toMatchObject([
    { text: '𠮷', start: 0, isLookupCandidate: false },
    { text: '田', start: 2, isLookupCandidate: false },
  ]);
  expect(tokenizeSegment('', stored, unmarked)).toEqual([]);
});

test('takes two analyses of one text for the same, and a changed mark or reading for another', () => {
  const tokens = tokenizeSegment(text, sentence, unmarked);
  // The clone shares no objects with the original, so only a comparison by content can pass.
  expect(sameTokens(tokens, tokenizeSegment(text, structuredClone(sentence), unmarked))).toBe(true);
  const saved = { ...unmarked, savedWords: new Set(['東京']) };
  expect(sameTokens(tokens, tokenizeSegment(text, sentence, saved))).toBe(false);
  // Only the reading changes here; text, offsets and marks stay equal, so the morphemes themselves
  // have to be compared.
  const corrected = sentence.map((token) => ({
    ...token,
    reading: token.reading.replace('とうきょう', 'とんきん'),
  }));
  expect(sameTokens(tokens, tokenizeSegment(text, corrected, unmarked))).toBe(false);
});

test('looks an inflected word up by its dictionary form, and a key word as the article names it', () => {
  const eaten = tokenizeSegment(text, sentence, unmarked)[2];
  if (!eaten) throw new Error('The sentence has a third word');
  const keyWord = (displayText: string, segmentId: string): KeyVocabularyItem => ({
    id: displayText,
    displayText,
    reading: '',
    definitionEn: '',
    contextDefinitionEn: '',
    contextDefinition: {},
    audioUrl: null,
    isBookmarked: false,
    segmentId,
  });
  const inDictionaryForm = {
    text: '食べる',
    surface: '食べました',
    reading: 'たべる',
    inflections: ['polite', 'past'],
    functionWord: false,
  };
  // A key word counts only in its own segment: the one from s2 leaves the dictionary form in
  // place, while the one from s1 replaces it. The key word's own reading is empty, so the expected
  // たべました comes from the token.
  expect(lookupRequestForToken(eaten, 's1', [])).toEqual(inDictionaryForm);
  expect(lookupRequestForToken(eaten, 's1', [keyWord('食べました', 's2')])).toEqual(inDictionaryForm);
  expect(lookupRequestForToken(eaten, 's1', [keyWord('食べました', 's1')])).toEqual({
    text: '食べました',
    reading: 'たべました',
    inflections: [],
    functionWord: false,
  });
});
