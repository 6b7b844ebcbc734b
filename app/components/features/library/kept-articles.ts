import type { ArticleSummary } from '@/lib/articles/article-summary';
import type { PaginatedPage } from '@/lib/articles/fetch-articles';
import { isWhole, optional } from '@/lib/kept-records';

/** A page that the device kept shows only with all that its cards draw. */
export const isWholeArticlePage = isWhole<PaginatedPage<ArticleSummary>>({
  items: [
    {
      id: 'string',
      slug: optional('string'),
      versionId: optional('string'),
      title: 'string',
      titleTranslation: optional('string'),
      jlptLevel: 'string',
      abilityBand: 'string',
      publishedAt: optional('string'),
      minutes: 'number',
      wordCount: 'number',
      readCompleted: 'boolean',
      readCount: 'number',
      hasVideo: 'boolean',
      versions: [{ id: 'string', jlptLevel: 'string', readCompleted: 'boolean' }],
      coverImageUrl: optional('string'),
    },
  ],
  hasMore: 'boolean',
  total: optional('number'),
});
