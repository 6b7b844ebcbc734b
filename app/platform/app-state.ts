import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** In front of the user. Dialogs and pickers that the system draws over the app count as leaving it. */
export const isForeground = (): boolean => AppState.currentState === 'active';

/** Tells every change between front and back. */
export function onForegroundChange(listener: (foreground: boolean) => void): () => void {
  let last = isForeground();
  const subscription = AppState.addEventListener('change', (state) => {
    const foreground = state === 'active';
    if (foreground === last) return;
    last = foreground;
    listener(foreground);
  });
  return () => subscription.remove();
}

export const useIsForeground = (): boolean =>
  useSyncExternalStore(onForegroundChange, isForeground, () => true);
