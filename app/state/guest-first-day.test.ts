import { expect, test, vi } from 'vitest';
import { ensureGuestFirstDay } from './guest-first-day';
import { guestReadingStore, installGuestReadingStorage } from './guest-reading';
import { notificationStore } from './notification-state';

vi.mock('@/platform/application', () => ({ installationTime: async () => null }));

const TODAY = '2026-03-08';

async function firstDayOf(hasHistory: boolean) {
  const entries = new Map<string, string>();
  installGuestReadingStorage({
    getString: (key) => entries.get(key),
    set: (key, value) => void entries.set(key, value),
  });
  await ensureGuestFirstDay(TODAY, hasHistory);
  const { firstDay, legacy } = guestReadingStore.get();
  return { firstDay, legacy };
}

test('without a day of installation, today is the first day: as a newcomer only without a history', async () => {
  expect(await firstDayOf(false)).toEqual({ firstDay: TODAY, legacy: false });
  expect(await firstDayOf(true)).toEqual({ firstDay: TODAY, legacy: true });
  await notificationStore.setGuestReadDate('2026-03-01');
  expect(await firstDayOf(false)).toEqual({ firstDay: TODAY, legacy: true });
});
