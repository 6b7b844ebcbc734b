import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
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
  const hasWidth = width !== undefined;
  const opacityNow = useEased(opacity, duration, curve);
  const widthNow = useEased(width ?? 0, duration, curve);
  const xNow = useEased(translateX, duration, curve);
  const scaleNow = useEased(scale, duration, curve);
  const eased = useAnimatedStyle(() => ({
    opacity: opacityNow.get(),
    transform: [{ translateX: xNow.get() }, { scale: scaleNow.get() }],
    ...(hasWidth && { width: widthNow.get() }),
  }));
  return <Animated.View {...props} style={[style, eased]} />;
}

function useEased(value: number, duration: number, curve: EaseCurve): SharedValue<number> {
  const eased = useSharedValue(value);
  useEffect(() => {
    eased.set(withTiming(value, { duration, easing: Easing.bezier(...curve) }));
  }, [eased, value, duration, curve]);
  return eased;
}
