import type { JlptLevel } from '../levels/jlpt-levels';
import type { TopicBand } from '../topics/vocabulary-topics';
import { TYPING_GROUP_SIZE } from '../typing-practice/typing-modes';

/** The words that a round of study draws from. Groups count from 1. */
export type VocabularySource =
  /** All that is due. */
  | { type: 'all' }
  | { type: 'bookmarks' }
  | { type: 'mistakes' }
  | { type: 'jlpt'; level: JlptLevel; group?: number }
  | { type: 'article'; versionId: string; group?: number }
  | { type: 'topic'; slug: string; band?: TopicBand };

/** How many words a round may have. */
export const VOCABULARY_SESSION_COUNTS = [10, 20, 30, 50] as const;

export type VocabularySessionCount = (typeof VOCABULARY_SESSION_COUNTS)[number];

/** New words, or those met before. */
export const VOCABULARY_SESSION_KINDS = ['learn', 'review'] as const;

export type VocabularySessionKind = (typeof VOCABULARY_SESSION_KINDS)[number];

export const VOCABULARY_LEARN_GROUP_SIZE = TYPING_GROUP_SIZE;
export const VOCABULARY_HISTORY_LIMIT = 10;
export const VOCABULARY_RECENT_ARTICLES = 8;

export function vocabularySourceKey(source: VocabularySource): string {
  switch (source.type) {
    case 'jlpt':
      return joined('jlpt', source.level, source.group);
    case 'article':
      return joined('article', source.versionId, 'vocab', source.group);
    case 'topic':
      return joined('topic', source.slug, source.band);
    default:
      return source.type;
  }
}

/** Words that were marked as known count like those right at the first try. */
export function firstTryAccuracyPercent(round: {
  total: number;
  firstTryCorrect: number;
  mastered: number;
}): number {
  return round.total === 0 ? 0 : Math.round(((round.firstTryCorrect + round.mastered) / round.total) * 100);
}

const joined = (...parts: (string | number | undefined)[]): string =>
  parts.filter((part) => part !== undefined).join(':');
