import { type ReactNode, useSyncExternalStore } from 'react';
import { Dimensions } from 'react-native';
import { type Insets, screenInsets } from './screen-insets.web';
import { simulatedDevice } from './simulated-device.web';

/** The toolkit's own hook draws each of its components twice. */
export const useWindowSize = (): { width: number; height: number } =>
  useSyncExternalStore(subscribeToSize, readSize);

/** The whole page has one safe area: nothing needs to hand it down. */
export const useSafeAreaInsets = (): Insets => useSyncExternalStore(subscribe, readInsets);

export const SafeArea = ({ children }: { children: ReactNode }) => children;

/** The router's own measures the page while that is still being built. */
export { SafeArea as SafeAreaProvider };

const readSize = () => Dimensions.get('window');

function subscribeToSize(listener: () => void): () => void {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}

const readInsets = () => simulatedDevice.get().insets ?? screenInsets.get();

function subscribe(listener: () => void): () => void {
  const stops = [simulatedDevice.subscribe(listener), screenInsets.subscribe(listener)];
  return () => {
    for (const stop of stops) stop();
  };
}
