import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import { useCallback, useEffect } from 'react';
import { runWhenIdle, runWhenIdleAfter } from '@/lib/run-when-idle';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { Image } from '@/platform/image';
import { readerCoverPreviewUrl, rememberArticleCover } from '../header/known-covers';
import { articleDetailQuery } from './article-detail-query';

/** An article as its card knows it. */
export interface ArticleToOpen {
  slug?: string | null;
  coverImageUrl?: string | null;
}

/** Fetches what the reader shows first: the text and the cover. */
export function prefetchArticle(
  client: QueryClient,
  language: PrimaryLanguageCode,
  { slug, coverImageUrl }: ArticleToOpen,
): void {
  if (coverImageUrl) {
    if (slug) rememberArticleCover(slug, coverImageUrl);
    Image.prefetch(readerCoverPreviewUrl(coverImageUrl), 'memory-disk').catch(() => {});
  }
  if (slug) client.prefetchQuery(articleDetailQuery(slug, language));
}

/** For cards: call it as the article is opened. */
export function useArticlePrefetch(): (article: ArticleToOpen) => void {
  const client = useQueryClient();
  const { language, ready } = useLearningLanguageState();
  return useCallback(
    (article) => {
      const { slug, coverImageUrl } = article;
      if (slug && coverImageUrl) rememberArticleCover(slug, coverImageUrl);
      if (ready) prefetchArticle(client, language, article);
    },
    [client, language, ready],
  );
}

/** Fetches the article that is likely next, once the app has nothing better to do. */
export function useIdleArticlePrefetch(article: ArticleToOpen | null | undefined, delayMs = 0): void {
  const prefetch = useArticlePrefetch();
  const slug = article?.slug;
  const coverImageUrl = article?.coverImageUrl;
  useEffect(() => {
    if (!slug) return;
    const run = () => prefetch({ slug, coverImageUrl });
    return delayMs > 0 ? runWhenIdleAfter(delayMs, run) : runWhenIdle(run);
  }, [prefetch, slug, coverImageUrl, delayMs]);
}
