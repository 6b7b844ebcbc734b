import type { QueryClient } from '@tanstack/react-query';

/** What the day's plan and the learner's figures are made of. */
const TODAY_QUERY_FAMILIES = ['today-plan', 'today-queue', 'learning-weekly', 'achievements'];

/** After anything that counts towards the day: its plan, queue and figures load again. */
export function invalidateTodayPlan(client: QueryClient): void {
  for (const family of TODAY_QUERY_FAMILIES) client.invalidateQueries({ queryKey: [family] });
}
