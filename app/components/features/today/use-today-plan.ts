import { queryOptions, useQuery } from '@tanstack/react-query';
import type { TodayPlan } from '@wendle/common/contract';
import { useCallback, useMemo } from 'react';
import { useAuthState } from '@/lib/auth-state';
import { takeEarlyToday } from '@/lib/early-home';
import { type KeptQuery, useKeepShowing } from '@/lib/keep-showing';
import { type CacheNamespace, getLocalCache } from '@/lib/local-cache';
import { mobileRpc } from '@/lib/mobile-rpc';
import { type TodayRequest, todayRequest } from '@/lib/today-request';
import { useCacheNamespace, useLanguageSettled, useLearningLanguage } from '@/lib/use-learning-language';
import { useLocalDate } from '@/lib/use-local-date';
import { isWholePlan } from './kept-plan';

const STALE_MS = 15_000;
const CACHE_FAMILY = 'today-plan';

/** The language comes last in both. */
export const todayQueryKeys = {
  plan: (userId: string | undefined, localDate: string) => [CACHE_FAMILY, userId, localDate] as const,
  queue: (userId: string | undefined, localDate: string, cursor: string | null) =>
    ['today-queue', userId, localDate, cursor] as const,
};

/** The signed-in learner's day as the server plans it; until the answer comes, as it was last seen today. */
export function useTodayPlan(enabled = true): KeptQuery<TodayPlan> {
  const userId = useAuthState().user?.id;
  const request = useTodayRequest();
  const namespace = useCacheNamespace();
  const { localDate } = request;
  const settled = useLanguageSettled();
  const readKept = useCallback(() => readKeptPlan(namespace, localDate), [namespace, localDate]);
  const query = useQuery({
    ...todayPlanQuery(userId, request, namespace),
    placeholderData: readKept,
    enabled: enabled && settled && userId !== undefined,
  });
  return useKeepShowing(query, readKept);
}

/** For whoever asks for the plan: the answer that was asked for at launch is handed out once. */
export const todayPlanQuery = (
  userId: string | undefined,
  request: TodayRequest,
  namespace: CacheNamespace,
) =>
  queryOptions({
    queryKey: [...todayQueryKeys.plan(userId, request.localDate), request.language],
    queryFn: async ({ signal }): Promise<TodayPlan> => {
      const told = inThisTimeZone(request);
      const early = await takeEarlyToday(userId ?? null, told);
      const plan = early ?? (await mobileRpc.app.today.get(told, { signal }));
      getLocalCache().write(namespace, CACHE_FAMILY, request.localDate, plan);
      return plan;
    },
    staleTime: STALE_MS,
  });

export function useTodayRequest(): TodayRequest {
  const language = useLearningLanguage();
  const localDate = useLocalDate();
  return useMemo(() => todayRequest(language, localDate), [language, localDate]);
}

/** A flight to the west ends on the day on which it began: nothing but the time zone has changed. */
export const inThisTimeZone = ({ language, localDate }: TodayRequest): TodayRequest =>
  todayRequest(language, localDate);

/** The learner's day as it was last seen today. */
export function readKeptPlan(namespace: CacheNamespace, localDate: string): TodayPlan | undefined {
  const plan = getLocalCache().read(namespace, CACHE_FAMILY, localDate)?.data;
  return isWholePlan(plan) ? plan : undefined;
}
