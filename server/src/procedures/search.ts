import { parseSearchQuery, SEARCH_RESULT_TYPES, searchGroupOrder } from '@wendle/common';
import type { SearchOverview } from '@wendle/common/contract';
import { findDirect, searchType } from '../search/search-library';
import { forAnyone } from './implement';

/** A Japanese keyboard may write Latin letters as wide as kana, and kana half as wide. */
const readQuery = (text: string) => parseSearchQuery(text.normalize('NFKC'));

export const search = {
  overview: forAnyone.app.search.overview.handler(
    async ({ input: { q, limit, language = 'en' }, context }): Promise<SearchOverview> => {
      const query = readQuery(q);
      const searched = await Promise.all(
        SEARCH_RESULT_TYPES.map(
          async (type) => [type, await searchType(context, query, type, { limit, language })] as const,
        ),
      );
      const groups = searched.filter(([, { total }]) => total > 0);
      const words: Partial<SearchOverview['groups']> = Object.fromEntries(groups);
      const direct = await findDirect(context, query, words.vocabulary?.items[0]);
      return {
        order: searchGroupOrder(query),
        groups: Object.fromEntries(groups),
        ...(direct && { direct }),
        total: groups.reduce((sum, [, { total }]) => sum + total, 0),
      };
    },
  ),

  section: forAnyone.app.search.section.handler(
    async ({ input: { q, type, page, limit, language = 'en' }, context }) => {
      const found = await searchType(context, readQuery(q), type, { page, limit, language });
      return { items: found.items, page, totalPages: Math.ceil(found.total / limit) };
    },
  ),
};
