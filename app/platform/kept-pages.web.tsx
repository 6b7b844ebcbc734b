import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export function KeptPages({ children }: { children: ReactNode }) {
  return <View style={{ flex: 1 }}>{children}</View>;
}

/** A hidden page keeps its size: lists that measure nothing would forget where they were. */
export function KeptPage({ shown, children }: { shown: boolean; children: ReactNode }) {
  return (
    <View
      {...{ inert: !shown }}
      style={[StyleSheet.absoluteFill, !shown && { opacity: 0, pointerEvents: 'none' }]}
    >
      {children}
    </View>
  );
}
