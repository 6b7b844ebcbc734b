import type { ReviewOutcome } from '@wendle/common/contract';
import type { LearnerClock } from '../learning/learner-clock';
import { addDays } from '../learning/local-day';
import { isDue, MASTERED, type Word } from './word';

type Memory = Pick<Word, 'memory' | 'dueOn' | 'restsUntil'>;

/** In how many days a word comes up again, by how well it is remembered. */
const DAYS_UNTIL_DUE = [0, 1, 3, 7, 14];

/** What was forgotten comes up again on the same day, but not at once. */
const REST_MS = 10 * 60_000;

/** What the learner's answer leaves of a word. */
export function remember(word: Memory, outcome: ReviewOutcome, clock: LearnerClock): Memory {
  const memory = Math.min(MASTERED, Math.max(0, word.memory + stepOf(word, outcome, clock)));
  const days = DAYS_UNTIL_DUE[memory];
  return {
    memory,
    dueOn: days === undefined ? null : addDays(clock.today, days),
    restsUntil: days === 0 ? new Date(Date.parse(clock.now) + REST_MS).toISOString() : null,
  };
}

function stepOf(word: Memory, outcome: ReviewOutcome, clock: LearnerClock): number {
  switch (outcome) {
    case 'mastered':
      return MASTERED;
    case 'correct':
      // A second right answer on the same day, from another round, proves no more than the first.
      return isDue(word, clock) || word.memory === 0 ? 1 : 0;
    case 'correct_after_retry':
      return 0;
    case 'revealed_after_two_mistakes':
    case 'forgot':
      return -1;
  }
}

/** Whether something went wrong with the word. */
export const hadMistakes = (outcome: ReviewOutcome): boolean =>
  outcome !== 'correct' && outcome !== 'mastered';
