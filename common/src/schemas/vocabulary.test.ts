/*
 * Runs sample requests through the word and kana schemas and compares the parsed value or the
 * refusal, which pins down trimming, defaults and minimum lengths.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../testing/outcome';
import { kanaDetailSchema } from './kana';
import {
  vocabularyLemmaLookupSchema,
  vocabularyLookupSchema,
  vocabularyMeaningSearchSchema,
  vocabularySearchSchema,
} from './vocabulary';

/**
 * Stands for the validator's own message, whose wording the tests leave open.
 */
const standard = expect.any(String);

// The same ' 猫 ' passes a word search but fails a meaning search, where one character is below the
// minimum of two.
test.each([
  [vocabularySearchSchema, { q: ' 猫 ' }, { q: '猫', page: 1, limit: 20 }],
  [vocabularyMeaningSearchSchema, { q: ' 猫 ' }, new Refused({ q: [standard] })],
  [
    vocabularyLookupSchema,
    { text: '猫', sentence: ' 猫だ。 ', sentenceTranslation: ' A cat. ' },
    { text: '猫', sentence: ' 猫だ。 ', sentenceTranslation: 'A cat.' },
  ],
  [vocabularyLemmaLookupSchema, { items: [{ lemma: '猫' }] }, { items: [{ lemma: '猫' }], limit: 5 }],
  [
    vocabularyLemmaLookupSchema,
    { items: [{ lemma: '猫', reading: ' ' }] },
    new Refused({ 'items.0.reading': [standard] }),
  ],
  [kanaDetailSchema, { kana: ' きゃ ' }, { kana: 'きゃ' }],
  [kanaDetailSchema, { kana: 'あいうえお' }, new Refused({ kana: [standard] })],
])('a request about words is read: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});
