import { useSyncExternalStore } from 'react';
import { onForegroundChange } from '@/platform/app-state';
import { deviceLocalDate } from './local-date';

const LOOK_MS = 60_000;

const readDate = () => deviceLocalDate();

/** The learner's day. It is read anew when the app comes back, as after a night, and while midnight may pass. */
export const useLocalDate = (): string => useSyncExternalStore(onMaybeNewDay, readDate, readDate);

/** A timer set for midnight would be late after a computer has slept. */
function onMaybeNewDay(listener: () => void): () => void {
  const stopForeground = onForegroundChange(listener);
  const timer = setInterval(listener, LOOK_MS);
  return () => {
    stopForeground();
    clearInterval(timer);
  };
}
