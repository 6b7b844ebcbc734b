import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlassConfig } from './glass-views';

export { GlassFadeNativeView } from './glass-fade';
export type { GlassConfig } from './glass-views';

export function GlassScene({ scene, children }: { scene: ReactNode; children: ReactNode }) {
  return (
    <>
      <View style={{ flex: 1 }}>{scene}</View>
      {children}
    </>
  );
}

export function GlassBarNativeView({
  glassConfig: { cornerRadius, opacity, blurRadius, backgroundColor },
  style,
}: {
  glassConfig: GlassConfig;
  style?: StyleProp<ViewStyle>;
}) {
  return (
    <View
      style={[
        style,
        { borderRadius: cornerRadius, overflow: 'hidden' },
        { backdropFilter: `blur(${blurRadius}px)` } as ViewStyle,
      ]}
    >
      <View style={[StyleSheet.absoluteFill, { backgroundColor, opacity }]} />
    </View>
  );
}
