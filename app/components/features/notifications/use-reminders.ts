import { useQueryClient } from '@tanstack/react-query';
import type { TodayPlan } from '@wendle/common/contract';
import { useEffect, useState } from 'react';
import { useI18n } from '@/i18n';
import { onBeforeSignOut } from '@/lib/before-sign-out';
import { onPermissionChange } from '@/lib/notifications/notification-service';
import { reminderStatusOf } from '@/lib/notifications/plan-reminders';
import { createReminderKeeper, type ReminderSetup } from '@/lib/notifications/reminder-keeper';
import { useCacheNamespace } from '@/lib/use-learning-language';
import { useStableCallback } from '@/lib/use-stable-callback';
import { onForegroundChange } from '@/platform/app-state';
import { useNotificationState, useNotificationStateLoaded } from '@/state/notification-state';
import { todayPlanQuery, useTodayRequest } from '../today/use-today-plan';
import { useNotificationOwner } from './use-notification-owner';

/** A plan this old still says whether the learner has read. */
const PLAN_REUSE_MS = 60_000;

/** Plans the reminders anew whenever something that decides on them has changed. */
export function useReminders(): void {
  const client = useQueryClient();
  const { userId, guest } = useNotificationOwner();
  const { preferences, serverFollowup, guestReadDate } = useNotificationState();
  const loaded = useNotificationStateLoaded();
  const { locale, messages } = useI18n();
  const request = useTodayRequest();
  const planQuery = todayPlanQuery(userId ?? undefined, request, useCacheNamespace());
  const planKey = JSON.stringify(planQuery.queryKey);

  const readSetup = useStableCallback((): ReminderSetup | null => {
    if (!loaded || (userId === null && !guest)) return null;
    const plan = userId === null ? undefined : client.getQueryData<TodayPlan>(planQuery.queryKey);
    return {
      userId,
      preferences,
      serverFollowup,
      guestReadDate,
      locale,
      copy: messages.notifications,
      status: plan && reminderStatusOf(plan),
    };
  });
  const [{ replanReminders, leave }] = useState(() => createReminderKeeper(readSetup));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these decides on the reminders
  useEffect(() => {
    replanReminders();
  }, [loaded, userId, guest, preferences, serverFollowup, guestReadDate, locale, planKey]);

  // Whoever asks for the plan brings news of the day.
  useEffect(
    () =>
      client.getQueryCache().subscribe((event) => {
        if (event.type !== 'updated' || event.action.type !== 'success') return;
        if (JSON.stringify(event.query.queryKey) === planKey) replanReminders();
      }),
    [client, planKey, replanReminders],
  );

  const refreshPlan = useStableCallback(() => {
    replanReminders();
    if (userId !== null) client.fetchQuery({ ...planQuery, staleTime: PLAN_REUSE_MS }).catch(() => {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another user, day or language has another plan
  useEffect(refreshPlan, [planKey]);
  useEffect(() => {
    const stopForeground = onForegroundChange((foreground) => {
      if (foreground) refreshPlan();
    });
    const stopPermission = onPermissionChange(refreshPlan);
    return () => {
      stopForeground();
      stopPermission();
    };
  }, [refreshPlan]);

  useEffect(
    () =>
      onBeforeSignOut(async () => {
        if (userId !== null) await leave(userId);
      }),
    [userId, leave],
  );
}
