/*
 * Draws the same glass with CSS. The browser's backdrop filter blurs whatever is painted behind an
 * element, so the scene needs no ref or context to reach the bars.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FadeConfig } from './glass-fade';
import type { GlassConfig } from './glass-views';

export type { GlassConfig } from './glass-views';

/**
 * The children come after the scene so that they are painted over it, which is what their filter
 * blurs.
 */
export function GlassScene({ scene, children }: { scene: ReactNode; children: ReactNode }) {
  return (
    <>
      <View style={{ flex: 1 }}>{scene}</View>
      {children}
    </>
  );
}

/** Fades the content beneath into the screen's colour towards the bottom edge. */
export function GlassFadeNativeView({
  fadeConfig: { backgroundColor },
  style,
}: {
  fadeConfig: FadeConfig;
  style?: StyleProp<ViewStyle>;
}) {
  // A share of the colour mixed with transparent: 60 gives it at 60% opacity, whatever CSS
  // notation the colour has.
  const faded = (percent: number) => `color-mix(in srgb, ${backgroundColor} ${percent}%, transparent)`;
  // Stops without a position are spread evenly, so the 60% one lies halfway.
  const backgroundImage = `linear-gradient(${faded(0)}, ${faded(60)}, ${backgroundColor})`;
  return <View aria-hidden style={[style, { pointerEvents: 'none' }, { backgroundImage } as ViewStyle]} />;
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
