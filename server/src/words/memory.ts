import type { ReviewOutcome } from '@wendle/common/contract';
import type { LearnerClock } from '../learning/learner-clock';
import { addDays } from '../learning/local-day';
import { isDue, MASTERED, type Word } from './word';

type Memory = Pick<Word, 'memory' | 'dueOn' | 'restsUntil'>;

const STEPS: Record<ReviewOutcome, number> = {
  mastered: MASTERED,
  correct: 1,
  correct_after_retry: 0,
  revealed_after_two_mistakes: -1,
  forgot: -1,
};

/** In how many days a word comes up again, by how well it is remembered. */
const DAYS_UNTIL_DUE = [0, 1, 3, 7, 14];

/** What went wrong comes back soon, however well it was known before. */
const MOST_DAYS: Partial<Record<ReviewOutcome, number>> = {
  correct_after_retry: 3,
  revealed_after_two_mistakes: 1,
  forgot: 1,
};

/** A word that isn't remembered at all comes up again on the same day, but not at once. */
const REST_MS = 10 * 60_000;

/** Every answer shows the meaning. To know it within this time of one proves nothing, past midnight either. */
export const FRESH_MS = 6 * 60 * 60_000;

/** What the learner's answer leaves of a word, which is fresh when it was answered a short while ago. */
export function remember(
  word: Memory & Pick<Word, 'masteredAt'>,
  outcome: ReviewOutcome,
  clock: LearnerClock,
  isFresh: boolean,
): Memory {
  const tomorrow = addDays(clock.today, 1);
  // A word that was mastered and then saved anew needs one right answer.
  const isProof = word.memory === 0 || word.masteredAt !== null || (isDue(word, clock) && !isFresh);
  if (outcome === 'correct' && !isProof) {
    const dueOn = word.dueOn && word.dueOn > tomorrow ? word.dueOn : tomorrow;
    return { memory: word.memory, dueOn, restsUntil: null };
  }
  const memory = Math.min(MASTERED, Math.max(0, word.memory + STEPS[outcome]));
  const days = DAYS_UNTIL_DUE[memory];
  if (days === undefined) return { memory, dueOn: null, restsUntil: null };
  if (days === 0) {
    const restsUntil = new Date(Date.parse(clock.now) + REST_MS).toISOString();
    return { memory, dueOn: clock.today, restsUntil };
  }
  return {
    memory,
    dueOn: addDays(clock.today, Math.min(days, MOST_DAYS[outcome] ?? days)),
    restsUntil: null,
  };
}

/** Whether something went wrong with the word. */
export const hadMistakes = (outcome: ReviewOutcome): boolean =>
  outcome !== 'correct' && outcome !== 'mastered';
