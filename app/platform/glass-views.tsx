/*
 * Draws glass panels that blur a scene. GlassScene wraps the scene in a blur target and hands its
 * ref down by context; a bar among the children reads that ref and lays its tint over the blur.
 */
import { BlurTargetView, BlurView } from 'expo-blur';
import { createContext, type ReactNode, type RefObject, useContext, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export { GlassFadeNativeView } from './glass-fade';

export interface GlassConfig {
  cornerRadius: number;
  /**
   * Of the tint alone; the blur beneath isn't dimmed by it.
   */
  opacity: number;
  /**
   * Goes to the native blur as its intensity, and to the browser's filter as pixels.
   */
  blurRadius: number;
  backgroundColor: string;
  darkMode: boolean;
}

/**
 * Stays undefined for a bar outside a GlassScene, which then has no target to blur.
 */
const BlurTargetContext = createContext<RefObject<View | null> | undefined>(undefined);

/** Glass among the children shows the scene behind it blurred. */
export function GlassScene({ scene, children }: { scene: ReactNode; children: ReactNode }) {
  const target = useRef<View | null>(null);
  return (
    <BlurTargetContext value={target}>
      <BlurTargetView ref={target} style={{ flex: 1 }}>
        {scene}
      </BlurTargetView>
      {children}
    </BlurTargetContext>
  );
}

/** A tinted panel over a blur of what lies behind. Android before version 12 shows the tint alone. */
export function GlassBarNativeView({
  glassConfig: { cornerRadius, opacity, blurRadius, backgroundColor, darkMode },
  style,
}: {
  glassConfig: GlassConfig;
  style?: StyleProp<ViewStyle>;
}) {
  const target = useContext(BlurTargetContext);
  return (
    <View style={[style, { borderRadius: cornerRadius, overflow: 'hidden' }]}>
      <BlurView
        blurTarget={target}
        blurMethod="dimezisBlurViewSdk31Plus"
        intensity={blurRadius}
        blurReductionFactor={1}
        tint={darkMode ? 'dark' : 'light'}
        style={StyleSheet.absoluteFill}
      />
      <View style={[StyleSheet.absoluteFill, { backgroundColor, opacity }]} />
    </View>
  );
}
