import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import type { ArticleDetail } from '@wendle/common/contract';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { ViewabilityConfig, ViewToken } from 'react-native';
import { deviceLocalDate } from '@/lib/local-date';
import { readingReports } from '@/lib/reading-reports';
import { invalidateArticleProgress } from '@/lib/stale-answers';
import { newVisit, type ReadingVisit, visitSummary } from './reading-visit';
import { useIsReading } from './use-is-reading';

/** Shorter visits say nothing about the reader. */
const SUMMARY_MIN_ACTIVE_SECONDS = 5;

/** Rows that fly past don't count as seen. */
const viewabilityConfig: ViewabilityConfig = { itemVisiblePercentThreshold: 60, minimumViewTime: 300 };

/**
 * Measures how long and how far somebody reads, and reports it whenever the reading is interrupted. All of it
 * lives outside the drawn state: scrolling and looking words up redraw nothing.
 */
export function useReadingSummary(detail: ArticleDetail | null, enabled: boolean, total: number) {
  const client = useQueryClient();
  const articleId = detail?.article.id;
  const versionId = detail?.version.id;
  const isReading = useIsReading();
  const visit = useRef<ReadingVisit | null>(null);
  const latestTotal = useRef(total);

  useEffect(() => {
    latestTotal.current = total;
    if (visit.current) visit.current.total = total;
  }, [total]);

  // This effect stands before the next one: where both end, the visit is reported here and gone there.
  useEffect(() => {
    if (!enabled || !articleId || !versionId) return;
    visit.current = newVisit({ articleId, versionId, total: latestTotal.current });
    return () => {
      if (visit.current) report(visit.current, client);
      visit.current = null;
    };
  }, [enabled, articleId, versionId, client]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each version has stretches of its own
  useEffect(() => {
    if (!isReading) return;
    if (visit.current) visit.current.since = Date.now();
    return () => {
      if (!visit.current) return;
      report(visit.current, client);
      visit.current = newVisit(visit.current);
    };
  }, [isReading, articleId, versionId]);

  const noteLookup = useCallback((text: string) => {
    if (!visit.current) return;
    visit.current.lookups++;
    visit.current.words.add(text);
  }, []);

  // The list takes no other callback after its first draw.
  const [viewability] = useState(() => ({
    viewabilityConfig,
    onViewableItemsChanged({ viewableItems }: { viewableItems: ViewToken[] }) {
      if (!visit.current) return;
      const indexes = viewableItems.flatMap(({ index }) => index ?? []);
      visit.current.maxIndex = Math.max(visit.current.maxIndex, ...indexes);
    },
  }));

  return { noteLookup, viewability };
}

function report(visit: ReadingVisit, client: QueryClient): void {
  const summary = visitSummary(visit, Date.now());
  if (summary.activeSeconds < SUMMARY_MIN_ACTIVE_SECONDS) return;
  const input = {
    articleId: visit.articleId,
    articleVersionId: visit.versionId,
    localDate: deviceLocalDate(),
    ...summary,
  };
  // The page below the reader asks for the day as soon as it shows, and the server may not know of this by then.
  readingReports.add({ kind: 'summary', input }, () => invalidateArticleProgress(client));
}
