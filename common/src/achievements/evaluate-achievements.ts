import type { AchievementItem } from '../contract/achievement-records';
import { getJlptLevelRank, type JlptLevel } from '../levels/jlpt-levels';
import {
  ACHIEVEMENTS,
  type AchievementDefinition,
  type AchievementFamily,
  OPT_IN_ACHIEVEMENT_FAMILIES,
} from './achievement-catalogue';
import { nthDate, type StreakHistory, streakHistory } from './run-of-days';

/** What a learner has done, each with the learner's own day. One that nobody knows is empty, and counts. */
export interface AchievementFacts {
  /** The days that count for the streak. */
  checkInDates: readonly string[];
  /** Days that the learner never had, on a flight over the date line. */
  lostDates?: readonly string[];
  reads: readonly { date: string; level: string }[];
  savedDates: readonly string[];
  masteredDates: readonly string[];
  reviewSessionDates: readonly string[];
  perfectQuizDates: readonly string[];
  /** Rises of the reading level that were taken from a suggestion. */
  levelUpDates?: readonly string[];
  /** What the level test found last. */
  assessed: { level: string; date: string } | null;
}

type Earned = Pick<AchievementItem, 'value' | 'unlocked' | 'unlockedOn'>;

/** Every achievement and how far the learner has come with it. */
export function evaluateAchievements(
  facts: AchievementFacts,
  include: readonly AchievementFamily[] = [],
): AchievementItem[] {
  const definitions: readonly AchievementDefinition[] = ACHIEVEMENTS;
  const lengths = definitions.filter(({ family }) => family === 'streak').map(({ threshold }) => threshold);
  const streaks = streakHistory(facts.checkInDates, lengths, facts.lostDates);
  const hidden = OPT_IN_ACHIEVEMENT_FAMILIES.filter((family) => !include.includes(family));
  return definitions
    .filter(({ family }) => !hidden.some((one) => one === family))
    .map((definition) => {
      const { id, family, threshold, level = null } = definition;
      return { id, family, threshold, level, ...earned(definition, facts, streaks) };
    });
}

function earned(
  { family, threshold, level }: AchievementDefinition,
  facts: AchievementFacts,
  streaks: StreakHistory,
): Earned {
  switch (family) {
    case 'articles':
      return byCount(
        facts.reads.map(({ date }) => date),
        threshold,
      );
    case 'words_saved':
      return byCount(facts.savedDates, threshold);
    case 'words_mastered':
      return byCount(facts.masteredDates, threshold);
    case 'review_sessions':
      return byCount(facts.reviewSessionDates, threshold);
    case 'perfect_quizzes':
      return byCount(facts.perfectQuizDates, threshold);
    case 'level_up':
      return byCount(facts.levelUpDates ?? [], threshold);
    case 'streak':
      return {
        value: streaks.best,
        unlocked: streaks.best >= threshold,
        unlockedOn: streaks.reachedOn.get(threshold) ?? null,
      };
    case 'jlpt_level':
      return byLevel(facts, threshold, level);
  }
}

function byCount(dates: readonly string[], threshold: number): Earned {
  const unlocked = dates.length >= threshold;
  return {
    value: dates.length,
    unlocked,
    unlockedOn: (unlocked && nthDate(dates, threshold)) || null,
  };
}

/** By the test or by reading, whichever came first. */
function byLevel(
  { reads, assessed }: AchievementFacts,
  threshold: number,
  level: JlptLevel | undefined,
): Earned {
  const reaches = (other: string) => getJlptLevelRank(other) >= getJlptLevelRank(level);
  const byReading = byCount(
    reads.filter((read) => reaches(read.level)).map(({ date }) => date),
    threshold,
  );
  if (!assessed || !reaches(assessed.level)) return byReading;
  const dates = [assessed.date, byReading.unlockedOn ?? ''];
  return {
    value: Math.max(threshold, byReading.value),
    unlocked: true,
    unlockedOn: nthDate(dates, 1) ?? null,
  };
}
