/*
 * Sorts the JLPT levels into ability bands with their display texts, and translates between the
 * two. Both directions read the `levels` of `ABILITY_BAND_META`, so a level has to stand in
 * exactly one band there. If it stood in none, both functions would throw, whatever bands were
 * asked for.
 */
import { JLPT_LEVELS, type JlptLevel } from './jlpt-levels';

/**
 * Lookups go through the bands in this order, so the first that lists a level wins.
 */
export const ABILITY_BANDS = ['beginner', 'intermediate', 'advanced', 'expert'] as const;

export type AbilityBand = (typeof ABILITY_BANDS)[number];

export type AbilityBandMeta = {
  readonly label: string;
  /** The band's levels as filters show them. */
  readonly range: string;
  readonly description: string;
  /** Easiest first. */
  readonly levels: readonly JlptLevel[];
  readonly eyebrow: string;
};

/**
 * `range` is written by hand and has to change along with `levels`.
 */
export const ABILITY_BAND_META: Readonly<Record<AbilityBand, AbilityBandMeta>> = {
  beginner: {
    label: 'Beginner',
    range: 'N5–N4',
    description: 'Build confidence with clear, everyday Japanese.',
    levels: ['N5', 'N4'],
    eyebrow: 'Start here',
  },
  intermediate: {
    label: 'Intermediate',
    range: 'N3',
    description: 'Follow richer stories and useful real-world ideas.',
    levels: ['N3'],
    eyebrow: 'Keep going',
  },
  advanced: {
    label: 'Advanced',
    range: 'N2',
    description: 'Read between the lines with more nuanced Japanese.',
    levels: ['N2'],
    eyebrow: 'Go deeper',
  },
  expert: {
    label: 'Expert',
    range: 'N1',
    description: 'Meet complex ideas in natural, demanding Japanese.',
    levels: ['N1'],
    eyebrow: 'Read freely',
  },
};

/** Every level that one of the bands covers, easiest first, each once. */
export function getJlptLevelsForAbilityBands(bands: readonly AbilityBand[]): JlptLevel[] {
  // Filtering the full list gives order and uniqueness: expert, beginner, expert becomes N5, N4,
  // N1.
  return JLPT_LEVELS.filter((level) => bands.includes(getAbilityBandForJlpt(level)));
}

export function getAbilityBandForJlpt(level: JlptLevel): AbilityBand {
  const band = ABILITY_BANDS.find((name) => ABILITY_BAND_META[name].levels.includes(level));
  if (!band) throw new Error(`Unknown JLPT level: ${level}`);
  return band;
}
