/*
 * Tests the answer to a reminder offer when the card is declined while the system's permission
 * question is still open, and the rule for when a reminder may be offered. The permission request
 * and the tracking are mocked, but the notification store is the real one, so it is reset before
 * each test. The first two tests share a helper that fixes the order: accept, decline, then the
 * system's answer.
 */
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { requestNotificationPermission } from '@/lib/notifications/notification-service';
import { notificationStore } from '@/state/notification-state';
import { reminderPromptAllowed } from '@/state/reminder-prompt';
import { useReminderAnswer } from './use-reminder-answer';

vi.mock('@/lib/notifications/notification-service', () => ({
  requestNotificationPermission: vi.fn(),
  notifyPermissionChanged: vi.fn(),
}));
vi.mock('@/lib/notifications/track-notifications', () => ({ trackReminderPrompt: vi.fn() }));

beforeEach(async () => {
  await notificationStore.load();
  notificationStore.set({ prompt: 'unasked', promptDeclines: 0, promptDeclinedAt: null });
  notificationStore.setPreferences({ dailyReminder: false });
});

/** The system's question stays open until the test answers it. */
async function dismissWhileAsked(answer: 'granted' | 'denied') {
  // The Promise executor runs at once, so settle already holds the real resolver by the time the
  // hook asks for the permission.
  let settle = () => {};
  vi.mocked(requestNotificationPermission).mockReturnValueOnce(
    new Promise((resolve) => {
      settle = () => resolve(answer);
    }),
  );
  const { result } = renderHook(() => useReminderAnswer('celebration'));
  // The promise of accept() is dropped with void, since awaiting it here would hang: it can't
  // finish until settle() is called below.
  await act(async () => void result.current.accept());
  expect(result.current.phase).toBe('asking');
  await act(async () => result.current.decline());
  await act(async () => settle());
  return result.current.phase;
}

it('counts one refusal when the card is put aside and the system refuses too', async () => {
  expect(await dismissWhileAsked('denied')).toBe('dismissed');
  expect(notificationStore.get()).toMatchObject({ prompt: 'declined', promptDeclines: 1 });
});

it('switches reminders on by a late permission, and leaves the card put aside', async () => {
  expect(await dismissWhileAsked('granted')).toBe('dismissed');
  expect(notificationStore.get()).toMatchObject({
    prompt: 'accepted',
    preferences: { dailyReminder: true },
  });
});

it.each([
  ['at first', 'undetermined', {}, true],
  ['before the permission is known', null, {}, false],
  ['to who may be notified already', 'granted', {}, false],
  ['three days after a refusal', 'undetermined', { promptDeclines: 1, promptDeclinedAt: 4 }, false],
  ['a week after it', 'undetermined', { promptDeclines: 1, promptDeclinedAt: 0 }, true],
  ['after two refusals', 'undetermined', { promptDeclines: 2, promptDeclinedAt: 0 }, false],
] as const)('offers a reminder %s: %s %j', (_when, permission, declined, allowed) => {
  // The table gives promptDeclinedAt in days and the clock stands at day 7: a refusal on day 4 is
  // three days old and blocks the offer, one on day 0 is seven days old and allows it.
  const day = 24 * 60 * 60_000;
  const state = {
    ...notificationStore.get(),
    prompt: 'promptDeclines' in declined ? ('declined' as const) : ('unasked' as const),
    ...declined,
    ...('promptDeclinedAt' in declined ? { promptDeclinedAt: declined.promptDeclinedAt * day } : {}),
  };
  expect(reminderPromptAllowed(state, permission, 7 * day)).toBe(allowed);
});
