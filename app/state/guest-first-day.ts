import { localDateOf } from '@/lib/local-date';
import { installationTime } from '@/platform/application';
import { guestReadingStore } from './guest-reading';
import { notificationStore } from './notification-state';

let primed: Promise<void> | null = null;

/** A guest's first day with the app is the day of its installation. Looked up once in a run. */
export function primeGuestFirstDay(readInstallationTime = installationTime): Promise<void> {
  primed ??= noteInstallationDay(readInstallationTime).catch(() => {});
  return primed;
}

/** Where the installation tells no day, today is the first one: of a newcomer, or of a guest with a history. */
export async function ensureGuestFirstDay(today: string, hasHistory: boolean): Promise<void> {
  await primeGuestFirstDay();
  await notificationStore.load();
  guestReadingStore.noteFirstDay(today, hasHistory || notificationStore.get().guestReadDate !== null);
}

async function noteInstallationDay(readInstallationTime: typeof installationTime): Promise<void> {
  if (guestReadingStore.get().firstDay !== null) return;
  const installedAt = await readInstallationTime();
  const day = installedAt && localDateOf(installedAt);
  if (day) guestReadingStore.noteFirstDay(day, false);
}
