/*
 * Gives each ability band a tone name and a set of background, border and text colours. The tones
 * are a fixed table, while the colours are read from `colors` at each call, so a result kept
 * across a theme switch holds the old palette's values.
 */
import type { AbilityBand } from '@wendle/common';
import { colors } from './theme';
import type { Tone } from './tone';

export interface AbilityBandTheme {
  backgroundColor: string;
  borderColor: string;
  textColor: string;
}

export const ABILITY_BAND_TONE = {
  beginner: 'brand',
  intermediate: 'brand',
  advanced: 'success',
  expert: 'danger',
} as const satisfies Record<AbilityBand, Tone>;

/** The bands' colours in the active palette: ask for them while drawing. */
export function getAbilityBandTheme(): Record<AbilityBand, AbilityBandTheme> {
  // One object serves both beginner and intermediate, so writing to one entry of a result would
  // change the other too.
  const brand = {
    backgroundColor: colors.brandSoft,
    borderColor: colors.brand,
    textColor: colors.brandDark,
  };
  return {
    beginner: brand,
    intermediate: brand,
    advanced: {
      backgroundColor: colors.successSoft,
      borderColor: colors.success,
      textColor: colors.success,
    },
    expert: {
      backgroundColor: colors.dangerSoft,
      borderColor: colors.danger,
      textColor: colors.danger,
    },
  };
}
