import { type ReactNode, useSyncExternalStore } from 'react';
import { SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import { simulatedDevice } from './simulated-device.web';

export { useSafeAreaInsets } from 'react-native-safe-area-context';

const readInsets = () => simulatedDevice.get().insets;

export function SafeArea({ children }: { children: ReactNode }) {
  const insets = useSyncExternalStore(simulatedDevice.subscribe, readInsets);
  return (
    <SafeAreaProvider>
      <SafeAreaInsetsContext.Provider value={insets}>{children}</SafeAreaInsetsContext.Provider>
    </SafeAreaProvider>
  );
}
