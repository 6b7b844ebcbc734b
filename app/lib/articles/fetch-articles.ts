import { isJlptLevel } from '@wendle/common';
import { mobileRpc } from '@/lib/mobile-rpc';
import type { ArticleListQuery } from './article-filters';
import { type ArticleSummary, mapRemoteArticle } from './article-summary';

/** One page of a list; `hasMore` tells that another follows. */
export interface PaginatedPage<Item> {
  items: Item[];
  hasMore: boolean;
  /** Of all pages, where the server counts them. */
  total?: number;
}

const ARTICLES_PER_PAGE = 20;

export async function fetchRemoteArticles(
  { page = 1, language = 'en', search = '', ...query }: Partial<ArticleListQuery> & { page?: number },
  signal?: AbortSignal,
): Promise<PaginatedPage<ArticleSummary>> {
  const { abilityBand, unreadOnly } = query;
  const jlptLevel = isJlptLevel(query.jlptLevel) ? query.jlptLevel : undefined;
  const text = search.trim();
  const { items, hasMore } = await mobileRpc.app.article.list(
    {
      page,
      limit: ARTICLES_PER_PAGE,
      language,
      ...(text === '' ? {} : { search: text }),
      ...(abilityBand ? { abilityBand } : {}),
      ...(jlptLevel ? { jlptLevel } : {}),
      ...(unreadOnly ? { unreadOnly } : {}),
    },
    { signal },
  );
  return { items: items.map((entry) => mapRemoteArticle(entry, jlptLevel, abilityBand, language)), hasMore };
}
