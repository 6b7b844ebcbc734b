import type { QueryClient } from '@tanstack/react-query';
import type { LearningSidebar, TodayPlan } from '@wendle/common/contract';

/** The streak in days, as far as the cache knows it. */
export function cachedStreak(client: QueryClient): number | null {
  const plans = client.getQueriesData<TodayPlan>({ queryKey: ['today-plan'] });
  const plan = plans.find(([, known]) => known)?.[1];
  return cachedSidebar(client)?.streak.current ?? plan?.streak.current ?? null;
}

/** Whether the day counted already, as far as the cache knows. */
export const checkedInBefore = (client: QueryClient): boolean | undefined =>
  cachedSidebar(client)?.streak.checkedInToday;

const cachedSidebar = (client: QueryClient): LearningSidebar | undefined =>
  client
    .getQueriesData<LearningSidebar>({ queryKey: ['learning-sidebar'] })
    .find(([, sidebar]) => sidebar?.isAuthenticated)?.[1];
