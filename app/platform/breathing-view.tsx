/*
 * Scales a view up and back through a shared value that its animated style reads. A new count
 * cancels the running animation and starts again from the resting size.
 */
import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { BREATH } from './view-motions';

export interface BreathingViewProps extends ViewProps {
  /** How often; with none it rests. */
  breaths: number;
}

/** A view that swells and sinks a few times, and then rests. */
export function BreathingView({ breaths, style, ...props }: BreathingViewProps) {
  const scale = useSharedValue(1);

  useEffect(() => {
    // `withRepeat` takes zero as endless, so resting has to be caught here.
    if (breaths === 0) return;
    const breath = withSequence(
      withTiming(BREATH.scale, { duration: BREATH.halfMs }),
      withTiming(1, { duration: BREATH.halfMs }),
    );
    scale.value = withRepeat(breath, breaths);
    return () => {
      cancelAnimation(scale);
      scale.value = 1;
    };
  }, [breaths, scale]);

  const breathing = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  // The animated style comes last, so its transform replaces one given in `style`.
  return <Animated.View {...props} style={[style, breathing]} />;
}
