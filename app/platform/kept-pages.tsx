import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Screen, ScreenContainer } from 'react-native-screens';

export interface KeptPageProps {
  shown: boolean;
  testID?: string;
  children: ReactNode;
}

/** Holds pages of which one is shown; the others wait as they were left. */
export function KeptPages({ children }: { children: ReactNode }) {
  return <ScreenContainer style={{ flex: 1 }}>{children}</ScreenContainer>;
}

/** A hidden page is taken out of the window whole, so that no finger, key or screen reader finds it. */
export function KeptPage({ shown, testID, children }: KeptPageProps) {
  return (
    <Screen
      activityState={shown ? 2 : 0}
      shouldFreeze={false}
      style={StyleSheet.absoluteFill}
      testID={testID}
    >
      {children}
    </Screen>
  );
}
