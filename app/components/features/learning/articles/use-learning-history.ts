/*
 * Pages through the learning history of the signed-in account, 20 entries at a time. The user id
 * is part of the query key, so accounts don't share pages, and nothing is loaded until a user is
 * there.
 */
import type { LearningHistoryEntry } from '@wendle/common/contract';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguage } from '@/lib/use-learning-language';
import { type PaginatedListState, usePaginatedList } from '@/lib/use-paginated-list';

const LEARNING_HISTORY_PAGE_SIZE = 20;

export function useLearningHistory(): PaginatedListState<LearningHistoryEntry> {
  const { status, user } = useAuthState();
  const language = useLearningLanguage();
  return usePaginatedList({
    queryKey: ['learning-history', user?.id],
    params: { language },
    enabled: status === 'authenticated' && user !== null,
    getItemKey: ({ id }: LearningHistoryEntry) => id,
    loadPage: async (page, params, signal) => {
      const { items, totalPages } = await mobileRpc.app.learning.history(
        { page, limit: LEARNING_HISTORY_PAGE_SIZE, ...params },
        { signal },
      );
      // The last page ends the list, and so does an empty history: with totalPages 0, page 1
      // already has no more.
      return { items, hasMore: page < totalPages };
    },
  });
}
