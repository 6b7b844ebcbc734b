/*
 * Fetches the achievements of a user, for components through the hook and for
 * `claimNewAchievements` through the bare options. User and local date are part of the key, so
 * another account or a new day gets a cache entry of its own.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { useAuthState } from '@/lib/auth-state';
import { deviceLocalDate, deviceTimeZone } from '@/lib/local-date';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLocalDate } from '@/lib/use-local-date';

export const achievementsQueryOptions = (userId: string | undefined, localDate = deviceLocalDate()) =>
  queryOptions({
    queryKey: ['achievements', userId, localDate] as const,
    queryFn: ({ signal }) =>
      mobileRpc.app.achievements.list(
        { localDate, timeZone: deviceTimeZone(), include: ['level_up'] },
        { signal },
      ),
  });

/** The signed-in learner's achievements. */
export function useAchievements(enabled = true) {
  const userId = useAuthState().user?.id;
  const localDate = useLocalDate();
  // Waits for a user id even when enabled, so that nothing is cached under an undefined user.
  return useQuery({
    ...achievementsQueryOptions(userId, localDate),
    enabled: enabled && userId !== undefined,
  });
}
