/*
 * Checks that ranks and level checks demand the exact name while slugs may vary in case and
 * blanks, and that bands and levels translate both ways.
 */
import { expect, it } from 'vitest';
import { getAbilityBandForJlpt, getJlptLevelsForAbilityBands } from './ability-bands';
import { getJlptLevelRank, isJlptLevel, type JlptLevel, parseJlptLevelSlug } from './jlpt-levels';

it('knows levels by their exact name, and reads slugs with more patience', () => {
  // `['N5']` would turn into "N5" as a string; ranks compare strictly and refuse it.
  expect(['N5', 'N1', 'n1', null, ['N5']].map(getJlptLevelRank)).toEqual([0, 4, -1, -1, -1]);
  expect(['N5', 'n5', 5, undefined].map(isJlptLevel)).toEqual([true, false, false, false]);
  expect([' n2 ', 'N3', 'n6', '', null].map(parseJlptLevelSlug)).toEqual(['N2', 'N3', null, null, null]);
});

it('turns bands into levels and back', () => {
  expect(getJlptLevelsForAbilityBands(['expert', 'beginner', 'expert'])).toEqual(['N5', 'N4', 'N1']);
  expect(getAbilityBandForJlpt('N4')).toBe('beginner');
  // The cast gets a value past the type that only the runtime check can stop.
  expect(() => getAbilityBandForJlpt('N6' as JlptLevel)).toThrow('Unknown JLPT level: N6');
});
