/*
 * Draws a vertical gradient in the background colour, from clear at the top through 60% halfway
 * down to solid at the bottom. It ignores touches and is hidden from screen readers, so the
 * content beneath stays usable.
 */
import { useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

export interface FadeConfig {
  backgroundColor: string;
  darkMode: boolean;
}

/** Fades the content beneath into the screen's colour towards the bottom edge. */
export function GlassFadeNativeView({
  fadeConfig: { backgroundColor },
  style,
}: {
  fadeConfig: FadeConfig;
  style?: StyleProp<ViewStyle>;
}) {
  // The fill refers to the gradient by id, so each fade needs one of its own.
  const gradient = useId();
  return (
    <View aria-hidden style={[style, { pointerEvents: 'none' }]}>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={backgroundColor} stopOpacity={0} />
            <Stop offset="0.5" stopColor={backgroundColor} stopOpacity={0.6} />
            <Stop offset="1" stopColor={backgroundColor} stopOpacity={1} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${gradient})`} />
      </Svg>
    </View>
  );
}
