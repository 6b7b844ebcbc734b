/*
 * Keeps the planned reminders in line with who is signed in, the stored preferences, the language
 * and the day's plan. A keeper created once reads its setup through a stable callback, so it isn't
 * tied to the values of the first render. Replanning is set off by changed inputs, by successful
 * updates of the plan query, by a return to the foreground and by a permission change. The last
 * two may also fetch the plan, whose success replans once more through the cache listener.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { TodayPlan } from '@wendle/common/contract';
import { useEffect, useState } from 'react';
import { useI18n } from '@/i18n';
import { useAuthState } from '@/lib/auth-state';
import { onBeforeSignOut } from '@/lib/before-sign-out';
import { onPermissionChange } from '@/lib/notifications/notification-service';
import { reminderStatusOf } from '@/lib/notifications/plan-reminders';
import { createReminderKeeper, type ReminderSetup } from '@/lib/notifications/reminder-keeper';
import { useCacheNamespace, useLanguageSettled } from '@/lib/use-learning-language';
import { useStableCallback } from '@/lib/use-stable-callback';
import { onForegroundChange } from '@/platform/app-state';
import { useNotificationState, useNotificationStateLoaded } from '@/state/notification-state';
import { readKeptPlan, todayPlanQuery, useTodayRequest } from '../today/use-today-plan';

/** A plan this old still says whether the learner has read. */
const PLAN_REUSE_MS = 60_000;

/** Plans the reminders anew whenever something that decides on them has changed. */
export function useReminders(): void {
  const client = useQueryClient();
  // Whom the device remembers is enough: what it reminds of is its own affair.
  const { status, user } = useAuthState();
  const userId = user?.id ?? null;
  const guest = status === 'anonymous';
  const { preferences, serverFollowup, guestReadDate } = useNotificationState();
  const loaded = useNotificationStateLoaded();
  const { locale, messages } = useI18n();
  const request = useTodayRequest();
  const namespace = useCacheNamespace();
  const planQuery = todayPlanQuery(user?.id, request, namespace);
  // As a string the key compares by content, so an equal key in a new array doesn't set off the
  // effects again.
  const planKey = JSON.stringify(planQuery.queryKey);
  const settled = useLanguageSettled();

  const readSetup = useStableCallback((): ReminderSetup | null => {
    // Null while there is nothing to plan from: the store is not loaded, or neither a user nor a
    // guest is known.
    if (!loaded || (userId === null && !guest)) return null;
    // A guest has no plan, so the status below is undefined. A user's plan comes from the query
    // cache or else from the one kept for this date.
    const plan =
      userId === null
        ? undefined
        : (client.getQueryData<TodayPlan>(planQuery.queryKey) ?? readKeptPlan(namespace, request.localDate));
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
    // Replanning has already used what was at hand, so a failed fetch can be ignored. With this
    // staleTime a plan cached less than a minute ago is normally reused.
    if (userId !== null && settled)
      client.fetchQuery({ ...planQuery, staleTime: PLAN_REUSE_MS }).catch(() => {});
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another user, day or language has another plan
  useEffect(refreshPlan, [planKey, settled]);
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
        // A guest has no id to leave with. The effect is set up anew with userId, so leave() gets
        // the current one.
        if (userId !== null) await leave(userId);
      }),
    [userId, leave],
  );
}
