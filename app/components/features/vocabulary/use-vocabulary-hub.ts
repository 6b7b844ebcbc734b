import { useMemo } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { useProfile } from '@/lib/use-profile';
import { useReviewSettings } from '@/lib/use-review-settings';
import { reviewAllHref } from '../review/review-request';
import { currentLearnLevel } from './current-learn-level';
import {
  type LearnLevelCard,
  learnLevelCards,
  type ReviewCardState,
  reviewCardState,
  type WordBookStats,
  wordBookStats,
} from './hub-figures';
import { useCatchUp } from './use-catch-up';
import { useVocabularyOverview } from './vocabulary-overview-query';

export interface VocabularyHub {
  signedIn: boolean;
  /** Null until it is known, as are the other figures. */
  review: ReviewCardState | null;
  nextReviewAt: Date | string | null;
  /** Leads to a review of all words that are due, as many at once as the learner has set. */
  reviewHref: ReturnType<typeof reviewAllHref>;
  stats: WordBookStats | null;
  levels: LearnLevelCard[] | null;
  levelsLoading: boolean;
  levelsError: boolean;
  retryLevels: () => void;
}

/** What the vocabulary tab tells of the learner's words. */
export function useVocabularyHub(): VocabularyHub {
  const signedIn = useAuthState().user?.id !== undefined;
  const settings = useReviewSettings();
  const overview = useVocabularyOverview();
  // A review refreshes the settings, and the overview follows them.
  useCatchUp(settings, overview);
  const currentLevel = currentLearnLevel(useProfile(signedIn).profile);
  const { data, isError, refetch } = overview;
  const levels = useMemo(
    () => (data ? learnLevelCards(data.learn, currentLevel) : null),
    [data, currentLevel],
  );
  const stats = useMemo(() => wordBookStats(data), [data]);
  const counts = settings.data?.all ?? settings.data;
  const dueCount = counts?.dueCount ?? 0;
  const totalCount = counts?.totalCount ?? 0;
  const isReviewKnown = counts !== undefined;
  const review = useMemo(
    () => (isReviewKnown ? reviewCardState(dueCount, totalCount) : null),
    [isReviewKnown, dueCount, totalCount],
  );
  return {
    signedIn,
    review,
    nextReviewAt: counts?.nextReviewAt ?? null,
    reviewHref: reviewAllHref(settings.data?.batchSize),
    stats,
    levels,
    levelsLoading: signedIn && !data && !isError,
    levelsError: isError && !data,
    retryLevels: refetch,
  };
}
