import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaFrame } from 'react-native-safe-area-context';

export { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Up to Android 14 the toolkit's own measure leaves out the system's bars, under which the app draws too. */
export function useWindowSize(): { width: number; height: number } {
  return useSafeAreaFrame();
}

export function SafeArea({ children }: { children: ReactNode }) {
  return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
}
