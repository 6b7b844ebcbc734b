import { useRouter } from 'expo-router';
import { useCallback } from 'react';
import { useArticlePrefetch } from '@/components/features/reader/visit/article-prefetch';
import type { ArticleSummary } from '@/lib/articles/article-summary';

/** Opens an article's reader, which finds the text and the cover already on their way. */
export function useOpenArticle(): (
  article: Pick<ArticleSummary, 'id' | 'slug'> & { coverImageUrl?: string | null },
) => void {
  const { push } = useRouter();
  const prefetch = useArticlePrefetch();
  return useCallback(
    ({ id, slug = id, coverImageUrl }) => {
      prefetch({ slug, coverImageUrl });
      push({ pathname: '/article/[id]', params: { id: slug } });
    },
    [prefetch, push],
  );
}
