import {
  isJlptLevel,
  parseTopicSlug,
  VOCABULARY_SESSION_COUNTS,
  type VocabularySessionCount,
  type VocabularySessionKind,
  type VocabularySource,
} from '@wendle/common';
import type { TodayTask } from '@wendle/common/contract';
import { firstParameter } from '@/lib/first-parameter';
import { type AppReviewMode, isAppReviewMode } from './review-modes';

/** One asked-for round. Without a mode the learner's own decides. */
export interface ReviewStartRequest {
  kind: VocabularySessionKind;
  source: VocabularySource;
  count: VocabularySessionCount;
  mode?: AppReviewMode;
}

type ReviewRouteParameters = Record<string, string>;
type WordTask = Extract<TodayTask, { type: 'review_due' | 'learn_new_words' }>;

/** What the review screen is opened with for a word task of the day's plan. */
export function reviewRouteParams(target: WordTask['target']): ReviewRouteParameters {
  const count = String(target.count);
  return target.kind === 'learn'
    ? { kind: 'learn', level: target.source.level, count }
    : { kind: 'review', source: 'all', count };
}

/** What the review screen is opened with for a round. Groups and bands stay behind. */
export function reviewStartParams({ kind, source, count, mode }: ReviewStartRequest): ReviewRouteParameters {
  return {
    kind,
    count: String(count),
    ...(mode && { mode }),
    source: source.type,
    ...(source.type === 'jlpt' && { level: source.level }),
    ...(source.type === 'article' && { versionId: source.versionId }),
    ...(source.type === 'topic' && { slug: source.slug }),
  };
}

/** The screen with a review of all that is due, in rounds of the learner's size. */
export const reviewAllHref = (batchSize: number | undefined) =>
  ({
    pathname: '/review',
    params: reviewStartParams({ kind: 'review', source: { type: 'all' }, count: toSessionCount(batchSize) }),
  }) as const;

/** The round that the review screen was opened for, or null when its parameters make none. */
export function parseReviewRoute(parameters: Readonly<Record<string, unknown>>): ReviewStartRequest | null {
  const kind = firstParameter(parameters.kind);
  if (kind !== 'learn' && kind !== 'review') return null;
  const source = kind === 'learn' ? learnSource(parameters) : reviewSource(parameters);
  if (!source) return null;
  const mode = firstParameter(parameters.mode);
  return {
    kind,
    source,
    count: toSessionCount(Number(firstParameter(parameters.count))),
    ...(isAppReviewMode(mode) && { mode }),
  };
}

const toSessionCount = (asked: number | undefined): VocabularySessionCount =>
  VOCABULARY_SESSION_COUNTS.find((count) => count === asked) ?? 10;

function reviewSource(parameters: Readonly<Record<string, unknown>>): VocabularySource | null {
  const type = firstParameter(parameters.source);
  if (type === 'all' || type === 'bookmarks' || type === 'mistakes') return { type };
  return type === 'topic' ? topicSource(parameters) : null;
}

function learnSource(parameters: Readonly<Record<string, unknown>>): VocabularySource | null {
  switch (firstParameter(parameters.source)) {
    case 'topic':
      return topicSource(parameters);
    case 'article': {
      const versionId = firstParameter(parameters.versionId)?.trim();
      return versionId && versionId.length <= 64 ? { type: 'article', versionId } : null;
    }
    case 'jlpt':
    case undefined: {
      const level = firstParameter(parameters.level);
      return isJlptLevel(level) ? { type: 'jlpt', level } : null;
    }
    default:
      return null;
  }
}

function topicSource(parameters: Readonly<Record<string, unknown>>): VocabularySource | null {
  const slug = parseTopicSlug(firstParameter(parameters.slug) ?? '');
  return slug === null ? null : { type: 'topic', slug };
}
