/*
 * Runs the schemas for articles, search and furigana over a table of requests and compares each
 * outcome with the expected one. A row holds a schema, a raw input and either the data it is read
 * as or a `Refused` that maps field names to messages. The rows cluster at the edges of the rules:
 * lengths, defaults, date shapes and kana.
 */
import { expect, test } from 'vitest';
import { outcome, Refused } from '../testing/outcome';
import { articleListSchema, articleLookupSchema, submitArticleQuizSchema } from './article';
import { furiganaAnalyzeSchema } from './furigana';
import { searchOverviewSchema, searchSectionSchema } from './search';

/**
 * Stands for a message whose wording doesn't matter here; messages the schemas set themselves are
 * written out in full.
 */
const standard = expect.any(String);
const lookup = { slug: 'fox-n4', text: 'きつね' };
const answer = { exerciseId: 'a', selectedOptionId: 'b' };

// The date 2026-13-45 passes because only its digits and hyphens are checked, while 2026-1-5 lacks
// two digits. `padEnd(101)` makes 101 characters, mostly spaces, which count towards the limit of
// 100. A bad `page` in a search section becomes 1 instead of a refusal.
test.each([
  [articleListSchema, {}, { limit: 12 }],
  [
    articleListSchema,
    { limit: 12.5, publishedDate: '2026-13-45' },
    { limit: 12.5, publishedDate: '2026-13-45' },
  ],
  [articleListSchema, { search: 'fox'.padEnd(101) }, new Refused({ search: [standard] })],
  [
    articleListSchema,
    { limit: 51, publishedDate: '2026-1-5', language: null },
    new Refused({ limit: [standard], publishedDate: ['Invalid published date'], language: [standard] }),
  ],
  [
    articleLookupSchema,
    { ...lookup, text: ' きつね ', reading: 'コーヒー' },
    { ...lookup, reading: 'コーヒー' },
  ],
  [articleLookupSchema, { ...lookup, reading: '' }, { ...lookup, reading: '' }],
  [articleLookupSchema, { ...lookup, reading: '狐' }, new Refused({ reading: [standard] })],
  [articleLookupSchema, { ...lookup, reading: 'ア・イ' }, new Refused({ reading: [standard] })],
  [articleLookupSchema, { ...lookup, start: 100_001 }, new Refused({ start: [standard] })],
  [submitArticleQuizSchema, { articleVersionId: 'a', answers: [] }, new Refused({ answers: [standard] })],
  [
    submitArticleQuizSchema,
    { articleVersionId: 'a', answers: Array(21).fill(answer), localDate: '2026/02/03' },
    new Refused({ answers: [standard], localDate: ['Invalid local date'] }),
  ],
  [searchOverviewSchema, { q: '   ' }, { q: '', limit: 6 }],
  ...[0, -3, 2.5, '2', undefined].map((page): [typeof searchSectionSchema, unknown, unknown] => [
    searchSectionSchema,
    { q: 'ka', type: 'kana', page },
    { q: 'ka', type: 'kana', page: 1, limit: 20 },
  ]),
  [searchSectionSchema, { q: 'ka', type: 'word' }, new Refused({ type: [standard] })],
  [furiganaAnalyzeSchema, { text: ` ${'あ'.repeat(2000)} ` }, { text: 'あ'.repeat(2000) }],
  [furiganaAnalyzeSchema, { text: 'あ'.repeat(2001) }, new Refused({ text: [standard] })],
])('a request about articles is read: %#', (schema, input, expected) => {
  expect(outcome(schema, input)).toEqual(expected);
});
