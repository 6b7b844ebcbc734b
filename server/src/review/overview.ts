import {
  JLPT_LEVELS,
  type PrimaryLanguageCode,
  VOCABULARY_RECENT_ARTICLES,
  type VocabularySource,
} from '@wendle/common';
import type { VocabularyOverview, VocabularyOverviewCard } from '@wendle/common/contract';
import { findVersion, versionOf } from '../articles/find-version';
import { readMarks } from '../learning/article-marks';
import type { LearnerClock } from '../learning/learner-clock';
import type { Services } from '../services';
import { collectWords, progressOf } from '../words/collections';
import { readWords } from '../words/learner-words';
import { countReviews } from './count-reviews';

/** The collections that rounds can draw from, beside the named article and topic. */
export async function readOverview(
  services: Services,
  userId: string,
  { articleVersionId, topicSlug }: { articleVersionId?: string; topicSlug?: string },
  language: PrimaryLanguageCode,
  clock: LearnerClock,
): Promise<VocabularyOverview> {
  const { content, database, topics } = services;
  const words = await readWords(services, userId);
  const toCards = (sources: VocabularySource[]) =>
    Promise.all(
      sources.map(async (source): Promise<VocabularyOverviewCard> => {
        const collected = await collectWords(services, words, source, language);
        return { source, ...describe(source), progress: progressOf(collected, clock) };
      }),
    );
  const describe = (source: VocabularySource): Partial<VocabularyOverviewCard> => {
    if (source.type === 'article') {
      const { titleJa, jlptLevel } = findVersion(content, source.versionId).version;
      return { title: titleJa, jlptLevel };
    }
    const topic = source.type === 'topic' && topics.find((known) => known.source.slug === source.slug);
    return topic ? { title: topic.source.translations[language]?.name ?? topic.source.nameJa } : {};
  };

  const recent = [...(await readMarks(database, userId)).values()]
    .filter(({ versionId, readOn, quizOn }) => (readOn || quizOn) && versionOf(content, versionId))
    .sort((a, b) => b.lastAt.localeCompare(a.lastAt))
    .slice(0, VOCABULARY_RECENT_ARTICLES)
    .map(({ versionId }) => versionId);
  const versionIds = new Set([...(articleVersionId ? [articleVersionId] : []), ...recent]);
  return {
    dueCount: countReviews(words, clock).dueCount,
    learn: await toCards([
      ...JLPT_LEVELS.map((level) => ({ type: 'jlpt' as const, level })),
      ...[...versionIds].map((versionId) => ({ type: 'article' as const, versionId })),
      ...(topicSlug ? [{ type: 'topic' as const, slug: topicSlug }] : []),
    ]),
    review: await toCards([{ type: 'all' }, { type: 'bookmarks' }, { type: 'mistakes' }]),
  };
}
