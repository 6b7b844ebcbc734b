/*
 * Loads the day's learning statistics through React Query, keyed by user and local date, so
 * another user or a new day gets an entry of its own.
 */
import { useQuery } from '@tanstack/react-query';
import type { LearningSidebar } from '@wendle/common/contract';
import { useAuthState } from '@/lib/auth-state';
import { takeEarlySidebar } from '@/lib/early-home';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLocalDate } from '@/lib/use-local-date';

export type LearningSidebarStats = LearningSidebar;

const learningSidebarKey = (userId: string | undefined, localDate: string) =>
  ['learning-sidebar', userId, localDate] as const;

/** The signed-in user's learning statistics of today; null for guests and until they have arrived. */
export function useLearningSidebar(enabled = true): { loading: boolean; stats: LearningSidebarStats | null } {
  const { status, user } = useAuthState();
  const userId = user?.id;
  const localDate = useLocalDate();
  const active = enabled && status === 'authenticated' && userId !== undefined;
  const { data, isPending } = useQuery({
    queryKey: learningSidebarKey(userId, localDate),
    // A result fetched early is used if there is one for this user and day; only null or undefined
    // leads to the request.
    queryFn: async ({ signal }) =>
      (await takeEarlySidebar(userId ?? null, { localDate })) ??
      mobileRpc.app.learning.sidebar({ localDate }, { signal }),
    enabled: active,
  });
  // A disabled query without data stays pending in React Query, so without active a guest would
  // appear to load for ever.
  return { loading: active && isPending, stats: active ? (data ?? null) : null };
}
