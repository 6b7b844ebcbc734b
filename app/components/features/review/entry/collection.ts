import {
  JLPT_LEVEL_LONG_LABELS,
  type VocabularySessionCount,
  type VocabularySessionKind,
} from '@wendle/common';
import type { VocabularyOverviewCard } from '@wendle/common/contract';
import type { Messages } from '@/i18n';
import type { AppReviewMode } from '../review-modes';
import type { ReviewStartRequest } from '../review-request';

/** The round that a collection is studied in; null where it can't be begun here. */
export function startForCard(
  { source }: VocabularyOverviewCard,
  kind: VocabularySessionKind,
  count: VocabularySessionCount,
  mode: AppReviewMode,
): ReviewStartRequest | null {
  switch (source.type) {
    case 'all':
    case 'bookmarks':
    case 'mistakes':
      return kind === 'review' ? { kind, source: { type: source.type }, count, mode } : null;
    case 'jlpt':
      return kind === 'learn' ? { kind, source: { type: 'jlpt', level: source.level }, count, mode } : null;
    case 'article':
      return kind === 'learn'
        ? { kind, source: { type: 'article', versionId: source.versionId }, count, mode }
        : null;
    case 'topic':
      return null;
  }
}

/** How many words a round could take. */
export const availableWords = ({ progress }: VocabularyOverviewCard, kind: VocabularySessionKind): number =>
  kind === 'review' ? progress.dueCount : Math.max(0, progress.totalCount - progress.learnedCount);

export function collectionTitle(
  { source, title = '' }: VocabularyOverviewCard,
  texts: Messages['widePages']['vocab'],
): string {
  switch (source.type) {
    case 'all':
      return texts.sourceAll;
    case 'bookmarks':
      return texts.sourceBookmarks;
    case 'mistakes':
      return texts.sourceMistakes;
    case 'jlpt':
      return JLPT_LEVEL_LONG_LABELS[source.level];
    default:
      return title;
  }
}
