/*
 * Checks that potential forms are told from conditional, imperative and te-forms; 開けた fails
 * because the stem sought for 開ける is 開けれ.
 */
import { expect, test } from 'vitest';
import { saysPotential } from './potential-verbs';

test.each([
  ['乗れませんでした', '乗る', true],
  ['いけない', 'いく', true],
  ['話せる', '話す', true],
  ['乗れば', '乗る', false],
  ['乗れ', '乗る', false],
  ['乗って', '乗る', false],
  ['開けた', '開ける', false],
])('%s of %s says what one can do: %s', (form, verb, expected) => {
  expect(saysPotential(form, verb)).toBe(expected);
});
