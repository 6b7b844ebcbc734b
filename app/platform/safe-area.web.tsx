import { type ReactNode, useSyncExternalStore } from 'react';
import { useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import { simulatedDevice } from './simulated-device.web';

export { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Here the safe area's frame doesn't follow the window. */
export function useWindowSize(): { width: number; height: number } {
  return useWindowDimensions();
}

const readInsets = () => simulatedDevice.get().insets;

export function SafeArea({ children }: { children: ReactNode }) {
  const insets = useSyncExternalStore(simulatedDevice.subscribe, readInsets);
  return (
    <SafeAreaProvider>
      <SafeAreaInsetsContext.Provider value={insets}>{children}</SafeAreaInsetsContext.Provider>
    </SafeAreaProvider>
  );
}
