/*
 * Keeps a user's review settings in the query cache, read over RPC under a key that holds the
 * user's id, so that two accounts don't share an entry. What other answers tell of the settings is
 * merged into that same entry.
 */
import { type QueryClient, queryOptions, useQuery } from '@tanstack/react-query';
import type { ReviewSettings } from '@wendle/common/contract';
import { useAuthState } from './auth-state';
import { currentUserId } from './current-user';
import { mobileRpc } from './mobile-rpc';
import { outdateRunningRead } from './stale-answers';

export const reviewQueryKeys = {
  settings: (userId: string | undefined) => ['review-settings', userId] as const,
  wordBook: (userId: string | undefined) => ['word-book', userId] as const,
};

/**
 * Without a user the query is disabled, so nothing is asked until an id is there.
 */
export const reviewSettingsQuery = (userId: string | undefined) =>
  queryOptions({
    queryKey: reviewQueryKeys.settings(userId),
    queryFn: ({ signal }) => mobileRpc.app.learning.review.getSettings(undefined, { signal }),
    enabled: userId !== undefined,
  });

/** How the learner reviews, and how many words are due. */
export const useReviewSettings = () => useQuery(reviewSettingsQuery(useAuthState().user?.id));

/** Takes over what another answer has told. */
export function noteReviewSettings(client: QueryClient, told: Partial<ReviewSettings>): void {
  const { queryKey } = reviewSettingsQuery(currentUserId() ?? undefined);
  // An empty entry stays empty: a partial answer isn't whole settings, and an updater that returns
  // undefined writes nothing.
  client.setQueryData(queryKey, (settings) => settings && { ...settings, ...told });
  outdateRunningRead(client, queryKey);
}
