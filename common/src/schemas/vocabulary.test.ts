import { expect, test } from 'vitest';
import {
  vocabularyAnalysisBatchInputSchema,
  vocabularyCharacterPartsSchema,
  vocabularySpeechGenerateSchema,
} from '../for-other-programs/schemas/vocabulary-analysis';
import { outcome, Refused } from '../testing/outcome';
import { kanaDetailSchema } from './kana';
import {
  vocabularyLemmaLookupSchema,
  vocabularyLookupSchema,
  vocabularyMeaningSearchSchema,
  vocabularySearchSchema,
} from './vocabulary';

const standard = expect.any(String);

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
  [
    vocabularyAnalysisBatchInputSchema,
    { items: [{ text: '猫', clientId: 'a', language: 'fr' }] },
    { items: [{ text: '猫', clientId: 'a' }], language: 'en' },
  ],
  [
    vocabularySpeechGenerateSchema,
    { text: '  ' },
    new Refused({ text: ['Vocabulary audio requires at least one character.'] }),
  ],
  [vocabularySpeechGenerateSchema, { text: '𠮷'.repeat(6) }, { text: '𠮷'.repeat(6) }],
  [vocabularyCharacterPartsSchema, { items: [{ character: '吉' }] }, { items: [{ character: '吉' }] }],
  [
    vocabularyCharacterPartsSchema,
    { items: [{ character: '𠮷' }] },
    new Refused({ 'items.0.character': [standard] }),
  ],
])('a request about words is read: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});
