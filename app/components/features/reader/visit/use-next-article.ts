/*
 * Decides which article is offered after the current one and opens it. A signed-in user's
 * candidate comes from a query for a single item, anyone else's from the `fallback` that the
 * article carries. Both are reduced to the same `NextArticle` shape, which `open` turns into a
 * route with the chain count moved on.
 */
import { useQuery } from '@tanstack/react-query';
import type { JlptLevel } from '@wendle/common';
import type { ArticleDetail, TodayQueueItem } from '@wendle/common/contract';
import { router } from 'expo-router';
import { useCallback, useMemo } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { deviceLocalDate, deviceTimeZone } from '@/lib/local-date';
import { mobileRpc } from '@/lib/mobile-rpc';
import { trackToday } from '@/lib/track-today';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { useLocalDate } from '@/lib/use-local-date';
import { nextChainParam } from './reading-chain';

export interface NextArticle {
  /** Known when the day's plan chose it. */
  articleId: string | null;
  slug: string;
  titleJa: string;
  jlptLevel: JlptLevel | null;
  minutes: number | null;
}

interface NextArticleInput {
  articleId: string | undefined;
  chain: number;
  fallback: ArticleDetail['navigation']['next'] | undefined;
  /** The reader is done with what the learner waits for. */
  enabled?: boolean;
}

const STALE_MS = 60_000;

/** How the next article is found and opened. It stays the same record until something in it changes. */
export type NextArticleHandle = ReturnType<typeof useNextArticle>;

/** What to read after this article: the day's plan chooses for a user, the article itself for a guest. */
export function useNextArticle({ articleId, chain, fallback, enabled = true }: NextArticleInput) {
  const { status, user } = useAuthState();
  const signedIn = status === 'authenticated';
  const localDate = useLocalDate();
  const language = useLearningLanguage();
  const { data, isPending } = useQuery({
    queryKey: ['reader-next', user?.id, localDate, articleId, language],
    queryFn: ({ signal }) =>
      mobileRpc.app.today.nextArticles(
        { localDate, timeZone: deviceTimeZone(), language, limit: 1, currentArticleId: articleId },
        { signal },
      ),
    staleTime: STALE_MS,
    enabled: signedIn && articleId !== undefined && enabled,
  });

  const next = useMemo(() => {
    const planned = data?.items[0];
    if (planned) return fromPlan(planned);
    // While a signed-in user's answer is missing, also after a failed query, this is null and not
    // the fallback, so that the offer doesn't change under the reader. Once an answer without
    // items is there, the fallback steps in.
    return signedIn && !data ? null : fromFallback(fallback);
  }, [data, signedIn, fallback]);

  const open = useCallback(() => {
    if (!next) return;
    // A fallback has no `articleId`, so opening one is not tracked, even for a signed-in user.
    if (signedIn && next.articleId) {
      trackToday({
        event: 'next_article_clicked',
        localDate: deviceLocalDate(),
        surface: 'reader_end',
        targetId: next.articleId,
        fromArticleId: articleId,
        position: 0,
        chainLength: chain,
      });
    }
    // Replaces the route, so that a run of articles doesn't pile up behind the reader. Chain 3
    // passes on "4"; 999 stays "999".
    router.replace({
      pathname: '/article/[id]',
      params: { id: next.slug, chain: nextChainParam(chain), from: 'reader_end' },
    });
  }, [next, signedIn, articleId, chain]);

  // A disabled query without data is pending too, hence the first two conditions. While only
  // `enabled` holds the query back, this already says loading.
  const loading = signedIn && articleId !== undefined && isPending;
  return useMemo(() => ({ next, loading, open }), [next, loading, open]);
}

const fromPlan = ({
  articleId,
  slug,
  titleJa,
  jlptLevel,
  estimatedMinutes,
}: TodayQueueItem): NextArticle => ({
  articleId,
  slug,
  titleJa,
  jlptLevel,
  minutes: estimatedMinutes,
});

function fromFallback(fallback: NextArticleInput['fallback']): NextArticle | null {
  // Without a slug it couldn't be opened and without a title it couldn't be shown, so either gap
  // means no offer.
  if (!fallback?.slug || !fallback.titleJa) return null;
  return { articleId: null, slug: fallback.slug, titleJa: fallback.titleJa, jlptLevel: null, minutes: null };
}
