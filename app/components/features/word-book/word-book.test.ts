import type { SavedWord } from '@wendle/common/contract';
import { expect, it } from 'vitest';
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
