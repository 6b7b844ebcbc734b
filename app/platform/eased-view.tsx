import type { ViewProps } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { EASE_OUT, type EaseCurve } from './ease-curves';

export interface EasedViewProps extends ViewProps {
  /** It goes to new values of these smoothly. */
  opacity?: number;
  width?: number;
  translateX?: number;
  scale?: number;
  duration: number;
  curve?: EaseCurve;
}

/** A view that moves or fades when its values change, and otherwise rests. */
export function EasedView({
  opacity = 1,
  width,
  translateX = 0,
  scale = 1,
  duration,
  curve = EASE_OUT,
  style,
  ...props
}: EasedViewProps) {
  const eased = useAnimatedStyle(() => {
    const timing = { duration, easing: Easing.bezier(...curve) };
    return {
      opacity: withTiming(opacity, timing),
      transform: [{ translateX: withTiming(translateX, timing) }, { scale: withTiming(scale, timing) }],
      ...(width !== undefined && { width: withTiming(width, timing) }),
    };
  });
  return <Animated.View {...props} style={[style, eased]} />;
}
