import { type UseQueryResult, useQuery } from '@tanstack/react-query';
import type { JlptLevel } from '@wendle/common';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { analytics } from '@/lib/analytics/analytics';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { fetchRemoteArticles, type PaginatedPage } from '@/lib/articles/fetch-articles';
import { localDateOf } from '@/lib/local-date';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useLocalDate } from '@/lib/use-local-date';
import { ensureGuestFirstDay } from '@/state/guest-first-day';
import { guestLevelStore } from '@/state/guest-level';
import { useGuestReading } from '@/state/guest-reading';
import { useGuestTexts } from '@/state/guest-texts';
import { useStoreReviewState } from '@/state/store-review';
import {
  type GuestPick,
  guestGentlePick,
  guestPick,
  guestTodayPlan,
  withReadMarks,
} from './guest-today-plan';

export interface GuestHome {
  /** The chosen level, else the one that the day's articles come from. */
  activeLevel: JlptLevel;
  /** Today's pick stands before everything else. */
  articleFirst: boolean;
  articles: UseQueryResult<PaginatedPage<ArticleSummary>>;
  chooseLevel: (level: JlptLevel) => void;
  failed: boolean;
  level: JlptLevel | null;
  loading: boolean;
  pick: GuestPick;
  /** Today's pick was read to its end today. */
  readToday: boolean;
  refresh: () => Promise<void>;
  refreshing: boolean;
}

const STALE_MS = 600_000;
const NO_ARTICLES: ArticleSummary[] = [];

/** A guest's day: one article, and more of the same level. */
export function useGuestHome(): GuestHome {
  const today = useLocalDate();
  const language = useLearningLanguage();
  const reading = useGuestReading();
  const texts = useGuestTexts();
  const { level, levelLoaded, chooseLevel } = useGuestLevel();
  const ready = useFirstDay(levelLoaded, level, today);

  const plan = useMemo(
    () => guestTodayPlan({ chosen: level, state: reading, today }),
    [level, reading, today],
  );
  const articles = useQuery({
    queryKey: ['today-guest', plan.level, language],
    queryFn: ({ signal }) => fetchRemoteArticles({ jlptLevel: plan.level, language, page: 1 }, signal),
    staleTime: STALE_MS,
    enabled: ready,
  });
  const listed = articles.data?.items ?? NO_ARTICLES;
  const items = useMemo(() => withReadMarks(listed, reading, texts), [listed, reading, texts]);
  const pick = useMemo(
    () => (plan.gentle ? guestGentlePick(items, reading, today) : guestPick(items, today)),
    [plan.gentle, items, reading, today],
  );

  const { refetch } = articles;
  const [refreshing, setRefreshing] = useState(false);
  const refresh = useCallback(async () => {
    setRefreshing(true);
    await refetch();
    setRefreshing(false);
  }, [refetch]);

  return {
    activeLevel: level ?? plan.level,
    articleFirst: plan.articleFirst,
    articles,
    chooseLevel,
    failed: articles.isError && !articles.data,
    level,
    loading: articles.isPending || !ready,
    pick,
    readToday: pick.today !== null && reading.read[pick.today.id] === today,
    refresh,
    refreshing,
  };
}

function useGuestLevel() {
  // Undefined until the device has told; a level picked meanwhile stands.
  const [level, setLevel] = useState(guestLevelStore.known);
  useEffect(() => {
    guestLevelStore.get().then((stored) => setLevel((current) => current ?? stored));
  }, []);

  const chooseLevel = useCallback(
    (next: JlptLevel) => {
      setLevel(next);
      guestLevelStore.set(next);
      analytics.capture('level_set', {
        level: next,
        from_level: level ?? undefined,
        source: 'guest_picker',
        guest: true,
      });
    },
    [level],
  );
  return { level: level ?? null, levelLoaded: level !== undefined, chooseLevel };
}

/** Whether the guest's first day is known; where it isn't, sees to it. */
function useFirstDay(levelLoaded: boolean, level: JlptLevel | null, today: string): boolean {
  const known = useGuestReading().firstDay !== null;
  const { completed, firstSeenAt } = useStoreReviewState();
  const firstSeenOn = firstSeenAt === null ? null : localDateOf(firstSeenAt);
  const hasHistory = level !== null || completed > 0 || (firstSeenOn !== null && firstSeenOn < today);
  useEffect(() => {
    if (levelLoaded && !known) ensureGuestFirstDay(today, hasHistory);
  }, [levelLoaded, known, today, hasHistory]);
  return levelLoaded && known;
}
