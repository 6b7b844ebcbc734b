import { useSyncExternalStore } from 'react';
import { AppState, type AppStateStatus, type NativeEventSubscription } from 'react-native';

type ForegroundListener = (foreground: boolean) => void;

const listeners = new Set<ForegroundListener>();
let subscription: NativeEventSubscription | null = null;
let lastTold = true;

/** Dialogs and pickers that the system draws over the app count as leaving it. A state not yet known doesn't. */
export const isForegroundState = (state: string | null | undefined): boolean =>
  state !== 'background' && state !== 'inactive';

export const isForeground = (): boolean => isForegroundState(AppState.currentState);

/** Tells every change between front and back. */
export function onForegroundChange(listener: ForegroundListener): () => void {
  listeners.add(listener);
  if (!subscription) {
    lastTold = isForeground();
    subscription = AppState.addEventListener('change', tellChange);
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    subscription?.remove();
    subscription = null;
  };
}

/** Tells every state that the system names, in its own words. */
export function onAppStateChange(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

export const useAppActive = (): boolean => useSyncExternalStore(onForegroundChange, isForeground, () => true);

function tellChange(state: string): void {
  const foreground = isForegroundState(state);
  if (foreground === lastTold) return;
  lastTold = foreground;
  for (const listener of [...listeners]) listener(foreground);
}
