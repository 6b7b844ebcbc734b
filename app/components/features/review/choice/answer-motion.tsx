import { type ReactNode, useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { ShakingView } from '../../typing/target/shaking-view';

const SHAKE = [
  [-10, 45],
  [10, 90],
  [-7, 80],
  [7, 80],
  [0, 60],
] as const;

/** Shakes its content at each mistake, and lets it jump for joy at a right answer. */
export function AnswerMotion({
  mistakes,
  right,
  children,
}: {
  mistakes: number;
  right: boolean;
  children: ReactNode;
}) {
  const scale = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  useEffect(() => {
    if (!right) return;
    const rest = withSpring(1, { damping: 8, stiffness: 220 });
    scale.set(withSequence(withTiming(1.035, { duration: 110 }), rest));
  }, [right, scale]);
  return (
    <ShakingView shakeKey={mistakes} steps={SHAKE}>
      <Animated.View style={style}>{children}</Animated.View>
    </ShakingView>
  );
}
