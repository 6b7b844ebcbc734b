import { type AchievementFacts, isJlptLevelUp } from '@wendle/common';
import { versionOf } from '../articles/find-version';
import type { Services } from '../services';
import { readQuizzes } from '../today/learner';
import { readWords } from '../words/learner-words';
import { isMastered, isSaved } from '../words/word';
import { readMarks } from './article-marks';
import type { LearnerClock } from './learner-clock';
import { readReadingDays } from './reading-days';

/** What a learner has done so far, counted as the profile's other figures are. */
export async function readAchievementFacts(
  services: Pick<Services, 'content' | 'database' | 'dictionary'>,
  userId: string,
  { dayOf }: LearnerClock,
): Promise<AchievementFacts> {
  const { content, database } = services;
  const dayIfKnown = (moment: string | null) => (moment === null ? '' : dayOf(moment));
  const marks = await readMarks(database, userId);
  const { streakDays, lostDays } = await readReadingDays(services, userId);
  const words = await readWords(services, userId);
  const quizzes = await readQuizzes(database, userId, marks);
  const { assessedJlptLevel, assessedAt } = await database
    .selectFrom('user')
    .select(['assessedJlptLevel', 'assessedAt'])
    .where('id', '=', userId)
    .executeTakeFirstOrThrow();
  const reviews = await database
    .selectFrom('reviewRound')
    .select('finishedAt')
    .where('userId', '=', userId)
    .where('kind', '=', 'review')
    .where('finishedAt', 'is not', null)
    .execute();
  const suggestedChanges = await database
    .selectFrom('levelChange')
    .selectAll()
    .where('userId', '=', userId)
    .where('source', '=', 'suggestion')
    .execute();
  return {
    checkInDates: [...streakDays],
    lostDates: [...lostDays],
    reads: [...marks.values()].flatMap(({ versionId, readOn }) =>
      readOn ? [{ date: readOn, level: versionOf(content, versionId)?.version.jlptLevel ?? '' }] : [],
    ),
    savedDates: words.filter(isSaved).map(({ savedAt }) => dayIfKnown(savedAt)),
    masteredDates: words
      .filter((word) => word.learnedAt && isMastered(word))
      .map(({ masteredAt }) => dayIfKnown(masteredAt)),
    reviewSessionDates: reviews.map(({ finishedAt }) => dayIfKnown(finishedAt)),
    perfectQuizDates: quizzes.filter(({ accuracy }) => accuracy === 1).map(({ day }) => day),
    levelUpDates: suggestedChanges
      .filter(({ fromLevel, toLevel }) => isJlptLevelUp(fromLevel, toLevel))
      .map(({ changedAt }) => dayOf(changedAt)),
    assessed: assessedJlptLevel && { level: assessedJlptLevel, date: dayIfKnown(assessedAt) },
  };
}
