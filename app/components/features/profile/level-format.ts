import {
  type AbilityBand,
  getAbilityBandForJlpt as bandOfLevel,
  isJlptLevel,
  JLPT_LEVEL_LONG_LABELS,
} from '@wendle/common';

/** Null for anything but a level. */
export const getAbilityBandForJlpt = (level: unknown): AbilityBand | null =>
  isJlptLevel(level) ? bandOfLevel(level) : null;

/** "JLPT N3" for a level in any of the ways in which it has been written; null for other texts. */
export function formatJlptLevelLabel(value: string | null | undefined): string | null {
  const level = (value ?? '')
    .trim()
    .toUpperCase()
    .replace(/^JLPT\s*/, '')
    .replace(/^[1-5]$/, 'N$&');
  return isJlptLevel(level) ? JLPT_LEVEL_LONG_LABELS[level] : null;
}
