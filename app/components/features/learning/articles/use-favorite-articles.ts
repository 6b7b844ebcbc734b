import type { FavoriteArticle } from '@wendle/common/contract';
import { useMemo } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { type PaginatedListState, usePaginatedList } from '@/lib/use-paginated-list';
import { useLearningState } from '../learning-state';
import { noteMarks, useSavedArticles } from '../saved';

const PAGE_SIZE = 20;

interface FavoriteArticles extends PaginatedListState<FavoriteArticle> {
  /** Tells whether the article is saved no more. */
  remove: (article: FavoriteArticle) => Promise<boolean>;
}

/** The saved articles, without those that were removed since the list was read, here or elsewhere in the app. */
export function useFavoriteArticles(): FavoriteArticles {
  const { status, user } = useAuthState();
  const language = useLearningLanguage();
  const saved = useSavedArticles();
  const { toggleArticleBookmark } = useLearningState();
  const list = usePaginatedList({
    queryKey: ['favorite-articles', user?.id],
    params: { language },
    enabled: status === 'authenticated' && user !== null,
    getItemKey: ({ id }: FavoriteArticle) => id,
    loadPage: async (page, params, signal) => {
      const { items, totalPages } = await noteMarks(
        mobileRpc.app.bookmark.listArticles({ page, limit: PAGE_SIZE, ...params }, { signal }),
        (answer) => ({ articles: answer.items.map(({ articleId }) => [articleId, true]) }),
      );
      return { items, hasMore: page < totalPages };
    },
  });
  const items = useMemo(
    () => list.items.filter(({ articleId }) => saved.has(articleId)),
    [list.items, saved],
  );
  return {
    ...list,
    items,
    // What follows the removed ones is on its way.
    loading: list.loading || (items.length === 0 && list.hasMore && !list.error),
    remove: async ({ articleId }) => (await toggleArticleBookmark(articleId, true)) === false,
  };
}
