/*
 * Joins the filters, the search and the paged article list into one state object. The filters come
 * from two places: the level choices live in this component's state, the reading preferences come
 * from useFilterPreferences. Merged, they go with the reader's level, the learning language and
 * the rested search into the params, which the paginated list loads its pages by. What has loaded
 * is then filtered once more on the device. Applying filters writes to both places, so that the
 * next render derives new params.
 */
import { useMemo, useState } from 'react';
import {
  type ArticleFilters,
  type ArticleListQuery,
  articleListParams,
  countArticleFilters,
  defaultArticleFilters,
} from '@/lib/articles/article-filters';
import { type ArticleSummary, filterArticles } from '@/lib/articles/article-summary';
import { fetchRemoteArticles, type PaginatedPage } from '@/lib/articles/fetch-articles';
import { useAuthState } from '@/lib/auth-state';
import { takeEarlyGuestArticles } from '@/lib/early-home';
import { useDebouncedValue } from '@/lib/use-debounced-value';
import { useCacheNamespace, useLanguageSettled, useLearningLanguage } from '@/lib/use-learning-language';
import { type PaginatedListState, usePaginatedList } from '@/lib/use-paginated-list';
import { useStableCallback } from '@/lib/use-stable-callback';
import { useUserState } from '@/lib/use-user-state';
import { isWholeArticlePage } from './kept-articles';
import { useFilterPreferences } from './use-filter-preferences';

export interface ArticleLibraryState extends Omit<PaginatedListState<ArticleSummary>, 'items'> {
  filteredArticles: ArticleSummary[];
  filters: ArticleFilters;
  activeFilterCount: number;
  applyFilters: (filters: ArticleFilters) => void;
  /** Only while a filter is on. */
  clearFilters?: () => void;
  search: string;
  setSearch: (search: string) => void;
  /** Changes with every other list. */
  resetKey: string;
}

const SEARCH_REST_MS = 300;
/**
 * A guest has no id, so the key ends in undefined and stays apart from that of a signed-in user.
 */
const listKey = (userId: string | undefined) => ['article-library', userId] as const;

/** The library's filters, its search and the list that they ask for. */
export function useArticleLibrary(signedIn: boolean): ArticleLibraryState {
  const userId = useAuthState().user?.id;
  const language = useLearningLanguage();
  const namespace = useCacheNamespace();
  const { preferences, readerLevel, keepPreferences } = useFilterPreferences(signedIn);
  // Applied filters are stored here whole, but just these two fields are read back; the other two
  // come from the preferences.
  const [levels, setLevels] =
    useState<Pick<ArticleFilters, 'abilityBand' | 'jlptLevel'>>(defaultArticleFilters);
  const [search, setSearch] = useUserState('');
  // Trimmed before the delay, so a space typed at the end changes no params and starts no new
  // list.
  const restedSearch = useDebouncedValue(search.trim(), SEARCH_REST_MS);

  const { abilityBand, jlptLevel } = levels;
  const { recommendLevel, unreadOnly } = preferences;
  // Keeps one object while the four values stay the same, since filterArticles below reruns
  // whenever its identity changes.
  const filters = useMemo(
    () => ({ abilityBand, jlptLevel, recommendLevel, unreadOnly }),
    [abilityBand, jlptLevel, recommendLevel, unreadOnly],
  );
  const params = articleListParams(filters, readerLevel, language, restedSearch);
  // The params depend on the language, so the list stays disabled until useLanguageSettled returns
  // true.
  const { items, ...list } = usePaginatedList({
    queryKey: listKey(userId),
    params,
    loadPage: loadArticlePage,
    getItemKey: getArticleKey,
    cache: { namespace, family: 'article-list', isWhole: isWholeArticlePage },
    enabled: useLanguageSettled(),
  });
  const filteredArticles = useMemo(() => filterArticles(items, filters), [items, filters]);

  // Both halves have to be told: each keeps the part of the filters that the other doesn't supply.
  const applyFilters = useStableCallback((next: ArticleFilters) => {
    setLevels(next);
    keepPreferences(next);
  });
  // Goes through applyFilters, so clearing resets the kept preferences along with the levels.
  const clearFilters = useStableCallback(() => applyFilters(defaultArticleFilters));
  const activeFilterCount = countArticleFilters(filters);
  return {
    ...list,
    filteredArticles,
    filters,
    activeFilterCount,
    applyFilters,
    clearFilters: activeFilterCount > 0 ? clearFilters : undefined,
    search,
    setSearch,
    resetKey: JSON.stringify(params),
  };
}

/** A guest's first page was asked for before there was a screen. */
async function loadArticlePage(
  page: number,
  params: ArticleListQuery,
  signal: AbortSignal,
): Promise<PaginatedPage<ArticleSummary>> {
  // Later pages skip the early answer. When there is none for the first page either, the ordinary
  // request below takes over.
  const early = page === 1 ? await takeEarlyGuestArticles(params) : undefined;
  return early ?? fetchRemoteArticles({ ...params, page }, signal);
}

const getArticleKey = ({ id }: ArticleSummary): string => id;
