import { useQuery } from '@tanstack/react-query';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';

export const reviewQueryKeys = {
  settings: (userId: string | undefined) => ['review-settings', userId] as const,
  wordBook: (userId: string | undefined) => ['word-book', userId] as const,
};

/** How the learner reviews, and how many words are due. */
export function useReviewSettings() {
  const userId = useAuthState().user?.id;
  return useQuery({
    queryKey: reviewQueryKeys.settings(userId),
    queryFn: ({ signal }) => mobileRpc.app.learning.review.getSettings(undefined, { signal }),
    enabled: userId !== undefined,
  });
}
