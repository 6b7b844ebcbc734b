import { type UseMutationResult, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { DailyGoal } from '@wendle/common/contract';
import { appToast } from '@/components/shared/toast/app-toast';
import { getMessages } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { mobileRpc } from '@/lib/mobile-rpc';
import { invalidateTodayPlan, outdateRunningRead } from '@/lib/stale-answers';

interface DailyGoalState {
  goal: DailyGoal | null;
  loading: boolean;
  save: UseMutationResult<DailyGoal, Error, DailyGoal>;
}

/** What a good day is to the signed-in learner. */
export function useDailyGoal(enabled: boolean): DailyGoalState {
  const client = useQueryClient();
  const userId = useAuthState().user?.id;
  const queryKey = ['daily-goal', userId];
  const { data, isPending } = useQuery({
    queryKey,
    queryFn: ({ signal }) => mobileRpc.app.today.goal(undefined, { signal }),
    enabled: enabled && userId !== undefined,
  });
  const save = useMutation({
    mutationFn: async ({ articles, clearReviews }: DailyGoal) => {
      const goal = await mobileRpc.app.today.updateGoal({ articles, clearReviews });
      // Here the key is still that of whoever saved, also when somebody else has signed in since.
      client.setQueryData(queryKey, goal);
      outdateRunningRead(client, queryKey);
      return goal;
    },
    onSuccess: () => {
      invalidateTodayPlan(client);
      appToast.success(getMessages().dailyGoal.saved);
    },
    onError: () => {
      appToast.error(getMessages().dailyGoal.saveFailed);
    },
  });
  return { goal: data ?? null, loading: enabled && isPending, save };
}
