import type { Selectable } from 'kysely';
import type { WordTable } from '../database/tables';
import type { LearnerClock } from '../learning/learner-clock';

/** What a learner has of a word. */
export type Word = Selectable<WordTable>;

/** Never comes up again. */
export const MASTERED = 5;

export const isSaved = ({ savedAt }: Word): boolean => savedAt !== null;

/** Reviews ask for what the learner has saved, and for what came from a list to learn. */
export const isInReview = (word: Word): boolean => isSaved(word) || word.isFromList === 1;

export const isMistake = (word: Word): boolean => word.isMistake === 1;

export const isMastered = ({ memory }: Pick<Word, 'memory'>): boolean => memory === MASTERED;

/** A word is due from the morning of its day on, but never right after it was forgotten. */
export const isDue = (
  { dueOn, restsUntil }: Pick<Word, 'dueOn' | 'restsUntil'>,
  { today, now }: LearnerClock,
): boolean => dueOn !== null && dueOn <= today && (restsUntil === null || restsUntil <= now);

type Urgency = Pick<Word, 'isMistake' | 'dueOn' | 'memory'>;

/**
 * What went wrong last time comes first: it must not wait behind a pile. Then comes what has been due longest, and among
 * equals the weakest. By their weakness alone, new words would push older ones out day after day.
 */
export const byUrgency = (a: Urgency, b: Urgency): number =>
  b.isMistake - a.isMistake || (a.dueOn ?? '').localeCompare(b.dueOn ?? '') || a.memory - b.memory;

/** What a review of all words asks for, and what every figure of due words counts. */
export const isDueForReview = (word: Word, clock: LearnerClock): boolean =>
  isInReview(word) && isDue(word, clock);
