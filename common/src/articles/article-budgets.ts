import type { AbilityBand } from '../levels/ability-bands';
import type { JlptLevel } from '../levels/jlpt-levels';

type CountRange = { readonly min: number; readonly max: number };

/** Characters of an article's body. */
export const ARTICLE_LENGTH_BUDGETS: Readonly<
  Record<JlptLevel, CountRange & { readonly suggestedMax: number }>
> = {
  N5: { min: 150, max: 250, suggestedMax: 300 },
  N4: { min: 250, max: 400, suggestedMax: 480 },
  N3: { min: 400, max: 600, suggestedMax: 720 },
  N2: { min: 600, max: 900, suggestedMax: 1050 },
  N1: { min: 800, max: 1200, suggestedMax: 1400 },
};

/** Characters of one segment. */
export const ARTICLE_SEGMENT_LENGTH_LIMITS: Readonly<
  Record<JlptLevel, { readonly textJaMax: number; readonly translationEnMax: number }>
> = {
  N5: { textJaMax: 80, translationEnMax: 720 },
  N4: { textJaMax: 100, translationEnMax: 900 },
  N3: { textJaMax: 130, translationEnMax: 1000 },
  N2: { textJaMax: 160, translationEnMax: 1300 },
  N1: { textJaMax: 200, translationEnMax: 1800 },
};

export const CORE_VOCABULARY_COUNT_RANGES: Readonly<Record<JlptLevel, CountRange>> = {
  N5: { min: 3, max: 5 },
  N4: { min: 3, max: 6 },
  N3: { min: 3, max: 8 },
  N2: { min: 3, max: 8 },
  N1: { min: 3, max: 8 },
};

export const ADVANCED_POINT_LENGTH_LIMITS: Readonly<Record<JlptLevel, number>> = {
  N5: 300,
  N4: 340,
  N3: 420,
  N2: 560,
  N1: 800,
};

/** Comprehension questions of an article. */
export const QA_COUNT_RANGES: Readonly<Record<AbilityBand, CountRange>> = {
  beginner: { min: 2, max: 3 },
  intermediate: { min: 2, max: 5 },
  advanced: { min: 3, max: 6 },
  expert: { min: 5, max: 8 },
};

export const MAX_ARTICLE_ABILITY_BANDS = 3;

export const ARTICLE_SEGMENT_COUNT_LIMITS: { readonly min: number; readonly max: number | null } = {
  min: 1,
  max: null,
};

/** Guidance for whoever writes or generates articles. */
export const ARTICLE_SEGMENTATION_POLICY = {
  narrative: 'Give each segment one connected idea, told in one or more sentences.',
  dialogue:
    'Start a new segment whenever the speaker changes. Split a long turn where its meaning turns, and never merge different speakers.',
  mixed: 'Keep narration and dialogue turns in separate segments when their purpose changes.',
  steps: 'A step or a list item may be a segment of its own.',
  count:
    'No level has a preferred number of segments. Do not split at every punctuation mark, and do not add filler to reach a count.',
  alignment:
    'Each translation and each audio unit follows its Japanese segment. Versions of different levels may have different numbers of segments.',
} as const;
