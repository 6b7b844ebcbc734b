import type { BlogPostSummary } from '@wendle/common/contract';
import type { PaginatedPage } from '@/lib/articles/fetch-articles';
import { isWhole, optional } from '@/lib/kept-records';

/** A page that the device kept shows only with all that its cards draw. */
export const isWholePostPage = isWhole<PaginatedPage<BlogPostSummary>>({
  items: [
    {
      slug: 'string',
      title: 'string',
      description: 'string',
      draft: 'boolean',
      categories: ['string'],
      locale: 'string',
      publishedAt: optional('string'),
      readCount: optional('number'),
      readingTimeMinutes: 'number',
      coverImage: optional('string'),
    },
  ],
  hasMore: 'boolean',
  total: optional('number'),
});
