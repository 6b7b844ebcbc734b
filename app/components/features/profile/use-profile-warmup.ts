/*
 * Fills the query cache with the weekly figures and the achievements once the app has been idle
 * after a delay. It uses the same query options as the weekly hook, so that hook finds the entry
 * under the same key.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { deviceLocalDate } from '@/lib/local-date';
import { runWhenIdleAfter } from '@/lib/run-when-idle';
import { achievementsQueryOptions } from '../achievements/use-achievements';
import { weeklyLearningQueryOptions } from './weekly/use-weekly-learning';

export const PROFILE_WARMUP_DELAY_MS = 3_000;

/** Fetches what the profile shows before somebody first goes there. */
export function useProfileWarmup(userId: string | null): void {
  const client = useQueryClient();
  useEffect(() => {
    if (!userId) return;
    // The returned value becomes the effect's cleanup, run when the user changes or the component
    // unmounts.
    return runWhenIdleAfter(PROFILE_WARMUP_DELAY_MS, () => {
      // Read when the work runs, so a midnight passed during the wait is taken into account.
      const localDate = deviceLocalDate();
      client.prefetchQuery(weeklyLearningQueryOptions(userId, localDate));
      client.prefetchQuery(achievementsQueryOptions(userId, localDate));
    });
  }, [client, userId]);
}
