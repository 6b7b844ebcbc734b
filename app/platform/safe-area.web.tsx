import { type ReactNode, useSyncExternalStore } from 'react';
import { useWindowDimensions } from 'react-native';
import { type Insets, screenInsets } from './screen-insets.web';
import { simulatedDevice } from './simulated-device.web';

/** Here the safe area's frame doesn't follow the window. */
export function useWindowSize(): { width: number; height: number } {
  return useWindowDimensions();
}

/** The whole page has one safe area: nothing needs to hand it down. */
export const useSafeAreaInsets = (): Insets => useSyncExternalStore(subscribe, readInsets);

export const SafeArea = ({ children }: { children: ReactNode }) => children;

/** The router's own measures the page while that is still being built. */
export { SafeArea as SafeAreaProvider };

const readInsets = () => simulatedDevice.get().insets ?? screenInsets.get();

function subscribe(listener: () => void): () => void {
  const stops = [simulatedDevice.subscribe(listener), screenInsets.subscribe(listener)];
  return () => {
    for (const stop of stops) stop();
  };
}
