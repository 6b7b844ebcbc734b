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

export interface BreathingViewProps extends ViewProps {
  /** How often; with none it rests. */
  breaths: number;
}

const BREATH_MS = 900;
const BREATH_SCALE = 1.08;

/** A view that swells and sinks a few times, and then rests. */
export function BreathingView({ breaths, style, ...props }: BreathingViewProps) {
  const scale = useSharedValue(1);

  useEffect(() => {
    if (breaths === 0) return;
    const breath = withSequence(
      withTiming(BREATH_SCALE, { duration: BREATH_MS }),
      withTiming(1, { duration: BREATH_MS }),
    );
    scale.value = withRepeat(breath, breaths);
    return () => {
      cancelAnimation(scale);
      scale.value = 1;
    };
  }, [breaths, scale]);

  const breathing = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return <Animated.View {...props} style={[style, breathing]} />;
}
