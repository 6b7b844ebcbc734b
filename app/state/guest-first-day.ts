import { localDateOf } from '@/lib/local-date';
import { installationTime } from '@/platform/application';
import { guestReadingStore } from './guest-reading';

let primed: Promise<void> | null = null;

/** A guest's first day with the app is the day of its installation. Looked up once in a run. */
export function primeGuestFirstDay(readInstallationTime = installationTime): Promise<void> {
  primed ??= noteInstallationDay(readInstallationTime).catch(() => {});
  return primed;
}

async function noteInstallationDay(readInstallationTime: typeof installationTime): Promise<void> {
  if (guestReadingStore.get().firstDay !== null) return;
  const installedAt = await readInstallationTime();
  const day = installedAt && localDateOf(installedAt);
  if (day) guestReadingStore.noteFirstDay(day, false);
}
