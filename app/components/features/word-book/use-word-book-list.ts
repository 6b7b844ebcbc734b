import type { SavedWord } from '@wendle/common/contract';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';
import { type PaginatedListState, usePaginatedList } from '@/lib/use-paginated-list';
import { reviewQueryKeys } from '@/lib/use-review-settings';
import { noteMarks, useSavedWords } from '../learning/saved';
import { useStillSaved } from '../learning/use-still-saved';

const WORD_BOOK_PAGE_SIZE = 30;

export function useWordBookList(): PaginatedListState<SavedWord> {
  const userId = useAuthState().user?.id;
  const { language, ready } = useLearningLanguageState();
  const list = usePaginatedList({
    queryKey: reviewQueryKeys.wordBook(userId),
    params: { language },
    enabled: userId !== undefined && ready,
    getItemKey: ({ id }: SavedWord) => id,
    loadPage: async (page, params, signal) => {
      const { items, total, totalPages } = await noteMarks(
        mobileRpc.app.bookmark.listVocabulary({ page, limit: WORD_BOOK_PAGE_SIZE, ...params }, { signal }),
        (answer) => ({ words: answer.items.map((item) => [markOf(item), true]) }),
      );
      return { items, total, hasMore: page < totalPages };
    },
  });
  return useStillSaved(list, useSavedWords(), markOf);
}

const markOf = ({ text }: SavedWord): string => text;
