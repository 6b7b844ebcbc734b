import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KeptPageProps } from './kept-pages';
import { outOfReach } from './out-of-reach';

export function KeptPages({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1 }}>{children}</View>;
}

/** A hidden page keeps its size: lists that measure nothing would forget where they were. */
export function KeptPage({ shown, testID, children }: KeptPageProps) {
  return (
    <View
      {...outOfReach(!shown)}
      testID={testID}
      className={shown ? undefined : 'invisible'}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}
