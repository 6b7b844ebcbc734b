import { parseSearchQuery, SEARCH_RESULT_TYPES, searchGroupOrder } from '@wendle/common';
import type { SearchOverview } from '@wendle/common/contract';
import { findDirect, searchType } from '../search/search-library';
import { forAnyone } from './implement';

/** A Japanese keyboard may write Latin letters as wide as kana, and kana half as wide. */
const readQuery = (text: string) => parseSearchQuery(text.normalize('NFKC'));

export const search = {
  overview: forAnyone.app.search.overview.handler(
    ({ input: { q, limit, language = 'en' }, context }): SearchOverview => {
      const query = readQuery(q);
      const groups = SEARCH_RESULT_TYPES.map(
        (type) => [type, searchType(context, query, type, { limit, language })] as const,
      ).filter(([, { total }]) => total > 0);
      const words: Partial<SearchOverview['groups']> = Object.fromEntries(groups);
      const direct = findDirect(context, query, words.vocabulary?.items[0]);
      return {
        order: searchGroupOrder(query),
        groups: Object.fromEntries(groups),
        ...(direct && { direct }),
        total: groups.reduce((sum, [, { total }]) => sum + total, 0),
      };
    },
  ),

  section: forAnyone.app.search.section.handler(
    ({ input: { q, type, page, limit, language = 'en' }, context }) => {
      const found = searchType(context, readQuery(q), type, { page, limit, language });
      return { items: found.items, page, totalPages: Math.ceil(found.total / limit) };
    },
  ),
};
