/*
 * Ranks vocabulary topics by how many of their words fall at the given levels, using a topic's
 * counts per level if it has them, else its counts per band.
 */
import type { JlptLevel } from '../../levels/jlpt-levels';
import { type TopicBand, vocabularyTopicBandForLevel } from '../../topics/vocabulary-topics';

interface TopicLevels {
  levelCounts?: Partial<Record<JlptLevel, number>>;
  bandCounts: Partial<Record<TopicBand, number>>;
}

/** How many of a topic's words are at these levels. */
export function vocabularyTopicLevelHits(
  { levelCounts, bandCounts }: TopicLevels,
  levels: readonly JlptLevel[],
): number {
  // Even an empty levelCounts rules out the bands. Levels that share a band count it once, while a
  // level given twice is added twice from levelCounts.
  const counts = levelCounts
    ? levels.map((level) => levelCounts[level])
    : [...new Set(levels.map(vocabularyTopicBandForLevel))].map((band) => bandCounts[band]);
  return counts.reduce<number>((sum, count) => sum + (count ?? 0), 0);
}

/** The topics with the most words at these levels first. */
export function rankVocabularyTopicsForLevels<Topic extends TopicLevels>(
  topics: readonly Topic[],
  levels: readonly JlptLevel[],
  limit = topics.length,
): Topic[] {
  // The place is noted before filtering and settles ties, so topics with equal hits keep the order
  // given.
  return topics
    .map((topic, place) => ({ topic, place, hits: vocabularyTopicLevelHits(topic, levels) }))
    .filter(({ hits }) => hits > 0)
    .sort((a, b) => b.hits - a.hits || a.place - b.place)
    .slice(0, limit)
    .map(({ topic }) => topic);
}
