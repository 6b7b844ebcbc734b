import type { SavedWord } from '@wendle/common/contract';
import { expect, it } from 'vitest';
import { MESSAGES } from '@/i18n';
import { formatNextReview } from '@/lib/format-next-review';
import { matchesWordBookFilter, parseWordBookFilter, WORD_BOOK_FILTERS } from './word-book-filter';
import { wordDefinition } from './word-definition';

const word = (facts: Partial<SavedWord>): SavedWord => ({
  id: '1',
  text: '食べる',
  reading: 'たべる',
  definitionEn: '',
  contextDefinitionEn: '',
  ...facts,
});

it.each([
  ['mastered', 'mastered'],
  [['learning', 'all'], 'learning'],
  ['Mastered', 'all'],
  [undefined, 'all'],
])('the parameter %j opens the filter "%s"', (parameter, filter) => {
  expect(parseWordBookFilter(parameter)).toBe(filter);
});

it.each<[SavedWord['reviewStatus'], string]>([
  [undefined, 'all learning'],
  ['new', 'all learning'],
  ['mastered', 'all mastered'],
])('a word that is %s shows under %s', (reviewStatus, filters) => {
  const shown = WORD_BOOK_FILTERS.filter((filter) => matchesWordBookFilter(word({ reviewStatus }), filter));
  expect(shown.join(' ')).toBe(filters);
});

it('tells a meaning of several lines on one', () => {
  expect(wordDefinition(word({ definitionEn: 'to eat\r\n\n  to drink ' }))).toBe('to eat; to drink');
  expect(wordDefinition(word({ contextDefinitionEn: 'to have' }))).toBe('to have');
});

it('tells the next review by the clock, then by the day', () => {
  const now = new Date(2026, 2, 5, 10, 0);
  const at = (...time: [day: number, hour: number, minute: number, second?: number]) =>
    formatNextReview(new Date(2026, 2, ...time).toISOString(), MESSAGES.en, 'en-US', now);
  expect([
    at(5, 9, 0),
    at(5, 10, 1, 20),
    at(5, 10, 1, 31),
    at(5, 10, 59, 31),
    at(6, 7, 5),
    at(8, 0, 0),
    formatNextReview(null, MESSAGES.en, 'en-US', now),
    formatNextReview('some day', MESSAGES.en, 'en-US', now),
  ]).toEqual(['soon', 'soon', 'in 2 min', 'today at 10:59', 'tomorrow at 07:05', 'Mar 8', null, null]);
});
