/*
 * Checks requests for typing practice and vocabulary sessions, many of which name a source of
 * words: a JLPT level, a word list, a sentence or a topic. Errors inside a source are expected
 * under dotted paths such as `source.words.0`, which shows that the fault is pinned to one entry.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../testing/outcome';
import { typingDeckSchema, typingRecentSchema, typingSessionSaveSchema } from './typing-practice';
import { startVocabularySessionSchema, vocabularyHistorySchema } from './vocabulary-session';

const standard = expect.any(String);
/**
 * Takes `unknown` so that rows can also wrap sources that the schema must refuse.
 */
const deck = (source: unknown) => ({ source });
const jlpt = { type: 'jlpt', level: 'N5', group: 1 };
/**
 * Duration and speed stand at their upper limits and the start time at 1; a row below moves each
 * one step further and expects all three to be refused.
 */
const run = {
  source: jlpt,
  title: 'N5',
  mode: 'kana',
  inputMethod: 'romaji',
  startedAt: 1,
  durationMs: 1_000_000,
  charsTyped: 0,
  keystrokes: 0,
  errors: 0,
  cpm: 2000,
  accuracy: 1,
  maxCombo: 0,
  completed: true,
  items: [],
};

// The mapped rows state their tuple type because `map` would otherwise infer arrays of mixed
// elements. In the word list, 33 characters are too many and a single blank is empty once trimmed,
// so both positions are reported. A session accepts a count of 20 but not 15, and an empty request
// stays empty, with no defaults added.
test.each([
  [typingDeckSchema, deck({ ...jlpt, group: 1000 }), deck({ ...jlpt, group: 1000 })],
  ...[0, 1001, 1.5].map((group): [typeof typingDeckSchema, unknown, unknown] => [
    typingDeckSchema,
    deck({ ...jlpt, group }),
    new Refused({ 'source.group': [standard] }),
  ]),
  [typingDeckSchema, deck({ type: 'words', words: [' 犬 '] }), deck({ type: 'words', words: ['犬'] })],
  [
    typingDeckSchema,
    deck({ type: 'words', words: ['犬'.repeat(33), ' '] }),
    new Refused({ 'source.words.0': [standard], 'source.words.1': [standard] }),
  ],
  [
    typingDeckSchema,
    deck({ type: 'words', words: Array(61).fill('犬') }),
    new Refused({ 'source.words': [standard] }),
  ],
  [
    typingDeckSchema,
    { ...deck({ type: 'sentence', recordId: 'a' }), language: 'ja' },
    new Refused({ 'source.recordId': [standard], language: [standard] }),
  ],
  [typingRecentSchema, {}, { limit: 8 }],
  [typingRecentSchema, { limit: 21 }, new Refused({ limit: [standard] })],
  [typingSessionSaveSchema, run, run],
  [
    typingSessionSaveSchema,
    { ...run, durationMs: 1_000_001, cpm: 2001, startedAt: 0, via: 'nowhere' },
    new Refused({ durationMs: [standard], cpm: [standard], startedAt: [standard], via: [standard] }),
  ],
  [startVocabularySessionSchema, {}, {}],
  [
    startVocabularySessionSchema,
    { kind: 'learn', count: 20, source: { type: 'topic', slug: ' rainy-days ', band: 'beyond' } },
    { kind: 'learn', count: 20, source: { type: 'topic', slug: 'rainy-days', band: 'beyond' } },
  ],
  [
    startVocabularySessionSchema,
    { count: 15, source: { type: 'topic', slug: 'rainy--days' } },
    new Refused({ count: [standard], 'source.slug': ['Invalid topic'] }),
  ],
  [vocabularyHistorySchema, { source: { type: 'all' } }, { source: { type: 'all' }, limit: 10 }],
])('a request of study and practice is read: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});
