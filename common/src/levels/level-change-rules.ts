import { getJlptLevelRank, type JlptLevel } from './jlpt-levels';
import type { LevelSuggestionKind } from './level-changes';

export interface LevelUpRule {
  readonly minQuizzes: number;
  readonly minQuestions: number;
  readonly minAccuracy: number;
  readonly minReads: number;
  readonly effectiveReads: number;
  readonly maxLookupsPer100: number;
}

/** What a learner shows at a level before the next one is suggested. Nothing lies above N1. */
export const LEVEL_UP_RULES: Readonly<Partial<Record<JlptLevel, LevelUpRule>>> = {
  N5: {
    minQuizzes: 4,
    minQuestions: 12,
    minAccuracy: 0.85,
    minReads: 5,
    effectiveReads: 6,
    maxLookupsPer100: 3,
  },
  N4: {
    minQuizzes: 5,
    minQuestions: 15,
    minAccuracy: 0.85,
    minReads: 5,
    effectiveReads: 8,
    maxLookupsPer100: 2.5,
  },
  N3: {
    minQuizzes: 5,
    minQuestions: 15,
    minAccuracy: 0.85,
    minReads: 5,
    effectiveReads: 8,
    maxLookupsPer100: 2,
  },
  N2: {
    minQuizzes: 5,
    minQuestions: 15,
    minAccuracy: 0.8,
    minReads: 5,
    effectiveReads: 10,
    maxLookupsPer100: 1.8,
  },
};

export const LEVEL_DOWN_RULE = { minQuizzes: 3, minQuestions: 8, maxAccuracy: 0.5 } as const;

export const LEVEL_UP_MIN_UNREAD_ABOVE = 10;
export const LEVEL_CHALLENGE_PASS_ACCURACY = 0.7;
export const LEVEL_CHALLENGE_FAIL_ACCURACY = 0.6;
export const LEVEL_CHALLENGE_WINDOW_DAYS = 14;
export const LEVEL_CHALLENGE_FAIL_COOLDOWN_DAYS = 14;
/** How long a suggestion stays away after its first, second and third dismissal. */
export const LEVEL_DISMISS_COOLDOWN_DAYS = [7, 14, 30] as const;
export const LEVEL_CHANGE_QUIET_DAYS = 14;
export const LEVEL_REVERT_WINDOW_DAYS = 14;
export const LEVEL_REVERT_BLOCK_DAYS = 30;
export const LEVEL_HISTORY_LOOKBACK_DAYS = 120;
/** The latest reads from which a level is inferred. */
export const LEVEL_INFER_WINDOW = 5;

export const EFFECTIVE_READ_END_RATIO = 0.9;
/** The share of an article's estimated reading time. */
export const EFFECTIVE_READ_TIME_RATIO = 0.4;
export const EFFECTIVE_READ_MIN_SECONDS = 60;

/** The identity under which a suggestion is dismissed. A challenge and the rise that it leads to share theirs. */
export function levelSuggestionKey(
  kind: LevelSuggestionKind,
  from: JlptLevel | null | undefined,
  to: JlptLevel,
): string {
  const direction = kind === 'suggest_down' ? 'down' : kind === 'confirm_inferred' ? 'infer' : 'up';
  return `${direction}:${from ?? 'none'}:${to}`;
}

export function isJlptLevelUp(from: string | null | undefined, to: string | null | undefined): boolean {
  return Boolean(from && to) && getJlptLevelRank(to) > getJlptLevelRank(from);
}

export function isEffectiveRead(visit: {
  reachedEnd: boolean;
  progressRatio: number;
  activeSeconds: number;
  estimatedMinutes: number;
}): boolean {
  const reachedEnd = visit.reachedEnd || visit.progressRatio >= EFFECTIVE_READ_END_RATIO;
  return reachedEnd && visit.activeSeconds >= effectiveReadSeconds(visit.estimatedMinutes);
}

/** How long an article must be read before it counts as read. */
export function effectiveReadSeconds(estimatedMinutes: number): number {
  return Math.max(EFFECTIVE_READ_MIN_SECONDS, estimatedMinutes * 60 * EFFECTIVE_READ_TIME_RATIO);
}
