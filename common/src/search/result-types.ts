/**
 * Lists the types of search result; searchGroupOrder falls back on this order.
 */
export const SEARCH_RESULT_TYPES = ['vocabulary', 'kana', 'article', 'topic'] as const;

export type SearchResultType = (typeof SEARCH_RESULT_TYPES)[number];
