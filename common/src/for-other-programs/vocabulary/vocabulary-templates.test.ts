/*
 * Checks how entries with gaps or annotations match texts, which lookup keys they give, and the
 * page path of a word.
 */
import { expect, it } from 'vitest';
import { vocabularyDetailPath } from './vocabulary-path';
import {
  buildVocabularyMatchPattern,
  matchesVocabularyEntry,
  matchesVocabularyTemplate,
  vocabularyLookupKeys,
} from './vocabulary-templates';

// A gap needs at least one character, so おになる fails. The question mark is literal, not a pattern
// sign. 𠮟 is one character though two UTF-16 units, so it can't fill two gaps.
it.each([
  ['お…になる', 'お読みになる', 'おになる'],
  ['…について', ' 日本について ', 'について'],
  ['…ですか?…', '本ですか?はい', '本ですかはい'],
  ['……', '𠮟る', '𠮟'],
  ['お...になる', 'お...になる', 'お読みになる'],
  ['気（き）', '気', 'き'],
  [' 気(き) ', '気(き)', '気'],
  ['…（する）', '勉強（する）', '勉強'],
])('%s matches "%s" and not "%s"', (entry, match, other) => {
  expect(matchesVocabularyEntry(entry, match)).toBe(true);
  expect(matchesVocabularyEntry(entry, other)).toBe(false);
});

it('matches by a pattern that was built before', () => {
  const pattern = buildVocabularyMatchPattern('お…');
  expect(pattern).toEqual({ template: 'お…', regex: '^お.+$', kind: 'ellipsis' });
  // The pattern handed in decides, not the template beside it.
  expect(matchesVocabularyTemplate('ご…', 'お茶', pattern)).toBe(true);
  // Without an ellipsis no pattern is built, so even the same text doesn't match here.
  expect(matchesVocabularyTemplate('お茶', 'お茶', null)).toBe(false);
});

it('has a second key only where the annotation leaves something else', () => {
  // Stripping （き） would leave nothing, so the full text stays its one key.
  expect(['気（き）', '（き）', ' 気 '].map(vocabularyLookupKeys)).toEqual([
    ['気（き）', '気'],
    ['（き）'],
    ['気'],
  ]);
});

it('leads to the page of a word, or above them all', () => {
  expect(vocabularyDetailPath(' 食べる ')).toBe('/kanji/%E9%A3%9F%E3%81%B9%E3%82%8B');
  // Trimming also removes the full-width space, which leaves no text.
  expect(vocabularyDetailPath('\u3000')).toBe('/kanji');
});
