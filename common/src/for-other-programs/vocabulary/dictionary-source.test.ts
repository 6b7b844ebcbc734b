/*
 * Checks which brackets make a dictionary line count as cut off, and that one such line refuses
 * the source.
 */
import { expect, it } from 'vitest';
import {
  assertCompleteDictionaryDefinitionLines,
  hasUnbalancedDefinitionParentheses,
} from './dictionary-source';

// 'a) b (c' closes before it opens, so equal numbers don't balance it. (a, bc] is no interval, as
// a bound is a number, one letter or ∞.
it.each([
  ["uses '(' as a symbol", false],
  ['the mark 「）」 ends a note', false],
  ['the range [0, 1) or (-∞; +2.5]', false],
  ['(旧）', false],
  ['a) b (c', true],
  ['用法（古', true],
  ['\'("', true],
  ['(a, bc]', true],
])('%s: cut off %s', (line, unbalanced) => {
  expect(hasUnbalancedDefinitionParentheses(line)).toBe(unbalanced);
});

it('refuses a source by any of its lines, each on its own', () => {
  expect(() => assertCompleteDictionaryDefinitionLines('cat (pet)\r\nplum')).not.toThrow();
  // Joined, the two lines would balance; each alone does not.
  expect(() => assertCompleteDictionaryDefinitionLines('cat (pet\r\nor not)')).toThrow(
    'Dictionary source contains incomplete annotations; repair the source sense before translating it.',
  );
});
