import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { PULSE } from './view-motions';

/** The setting is followed here as it changes; the animation layer knows only its value at the app's start. */
const pulse = { duration: PULSE.halfMs, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.Never };

/** A view that brightens and fades again and again, or rests half faded. */
export function PulsingView({ pulses, style, ...props }: ViewProps & { pulses: boolean }) {
  const opacity = useSharedValue(PULSE.restOpacity);
  const pulseStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  useEffect(() => {
    if (!pulses) {
      opacity.set(PULSE.restOpacity);
      return;
    }
    opacity.set(withRepeat(withTiming(1, pulse), -1, true, undefined, ReduceMotion.Never));
    return () => cancelAnimation(opacity);
  }, [pulses, opacity]);

  return <Animated.View {...props} style={[pulseStyle, style]} />;
}
