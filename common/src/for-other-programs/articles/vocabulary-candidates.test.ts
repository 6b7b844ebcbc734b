/*
 * Checks that candidates are chosen once per normalized form and that a shared set carries the
 * reservations from one call to the next.
 */
import { expect, it } from 'vitest';
import { selectDistinctArticleVocabularyCandidates } from './vocabulary-candidates';

it('gives each level words of its own', () => {
  const candidates = ['猫', '猫。', '！', 'ねこ', '犬', '鳥'].map((text, id) => ({ text, id }));
  const reserved = new Set<string>();
  const choose = () =>
    selectDistinctArticleVocabularyCandidates(candidates, reserved, { max: 3 }).map(({ id }) => id);
  // 猫。 has the same form as 猫, and ！ has none, so neither uses up a place.
  expect(choose()).toEqual([0, 3, 4]);
  expect([...reserved]).toEqual(['猫', 'ねこ', '犬']);
  expect(choose()).toEqual([5]);
});
