/*
 * Loads up to 20 recently looked-up words for the signed-in user in the current learning language.
 * The query waits for both the user and the language.
 */
import { useQuery } from '@tanstack/react-query';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLearningLanguageState } from '@/lib/use-learning-language';

const SHOWN_LOOKUPS = 20;

/** The words that the user looked up lately, wherever that was. */
export function useRecentLookups() {
  const userId = useAuthState().user?.id;
  const { language, ready } = useLearningLanguageState();
  const signedIn = userId !== undefined;
  const { data, isPending, isError, refetch } = useQuery({
    queryKey: ['vocabulary-recent-lookups', userId, language],
    queryFn: ({ signal }) =>
      mobileRpc.app.vocabulary.recentLookups({ limit: SHOWN_LOOKUPS, language }, { signal }),
    enabled: signedIn && ready,
    staleTime: 0,
  });
  // A disabled query also counts as pending, so loading is tied to being signed in. A failed
  // refetch keeps the items already loaded and isn't reported as failed.
  return {
    signedIn,
    items: data?.items ?? [],
    loading: signedIn && isPending,
    failed: isError && data === undefined,
    retry: refetch,
  };
}
