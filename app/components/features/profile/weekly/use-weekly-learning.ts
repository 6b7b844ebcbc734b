/*
 * Defines the query for the week's figures once, for both the hook here and the profile's warm-up,
 * so that the two share one cache entry per user and day.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { useAuthState } from '@/lib/auth-state';
import { deviceTimeZone } from '@/lib/local-date';
import { mobileRpc } from '@/lib/mobile-rpc';
import { useLocalDate } from '@/lib/use-local-date';

export const weeklyLearningQueryOptions = (userId: string | undefined, localDate: string) =>
  queryOptions({
    queryKey: ['learning-weekly', userId, localDate] as const,
    queryFn: ({ signal }) =>
      mobileRpc.app.learning.weekly({ localDate, timeZone: deviceTimeZone(), weekStartsOn: 1 }, { signal }),
  });

/** What the signed-in learner has done this week, and the day for which it was asked. */
export function useWeeklyLearning(enabled: boolean) {
  const userId = useAuthState().user?.id;
  const localDate = useLocalDate();
  const query = useQuery({
    ...weeklyLearningQueryOptions(userId, localDate),
    enabled: enabled && userId !== undefined,
  });
  // The date goes back with the result so that the caller marks today by the very day the query
  // was keyed with.
  return { ...query, localDate };
}
