/*
 * Pages through the learner's saved articles and keeps the list in step with marks changed
 * elsewhere. Each loaded page reports its articles as saved through noteMarks, useStillSaved
 * combines the list with the current marks, and remove goes through the shared toggle, so other
 * users of those marks see the removal too.
 */
import type { FavoriteArticle } from '@wendle/common/contract';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { type PaginatedListState, usePaginatedList } from '@/lib/use-paginated-list';
import { useLearningState } from '../learning-state';
import { noteMarks, useSavedArticles } from '../saved';
import { useStillSaved } from '../use-still-saved';

const PAGE_SIZE = 20;

interface FavoriteArticles extends PaginatedListState<FavoriteArticle> {
  /** Tells whether the article is saved no more. */
  remove: (article: FavoriteArticle) => Promise<boolean>;
}

export function useFavoriteArticles(): FavoriteArticles {
  const { status, user } = useAuthState();
  const language = useLearningLanguage();
  const { toggleArticleBookmark } = useLearningState();
  const list = usePaginatedList({
    queryKey: ['favorite-articles', user?.id],
    params: { language },
    enabled: status === 'authenticated' && user !== null,
    // Items are keyed by their own id, while marks go by articleId.
    getItemKey: ({ id }: FavoriteArticle) => id,
    loadPage: async (page, params, signal) => {
      const { items, totalPages } = await noteMarks(
        mobileRpc.app.bookmark.listArticles({ page, limit: PAGE_SIZE, ...params }, { signal }),
        (answer) => ({ articles: answer.items.map((item) => [markOf(item), true]) }),
      );
      // Pages count from 1: page 1 of 2 has more, page 2 of 2 has not.
      return { items, hasMore: page < totalPages };
    },
  });
  return {
    ...useStillSaved(list, useSavedArticles(), markOf),
    // Compared with false because null means that nothing has changed, which must not count as
    // removed.
    remove: async ({ articleId }) => (await toggleArticleBookmark(articleId, true)) === false,
  };
}

const markOf = ({ articleId }: FavoriteArticle): string => articleId;
