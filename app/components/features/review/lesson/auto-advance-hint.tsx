import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { NEXT_WORD_DELAY_MS } from '../review-rules';

/** "manual" after a missed word, which waits for the learner; "hidden" while the next one comes. */
export type AutoAdvanceState = 'running' | 'paused' | 'manual' | 'hidden';

interface AutoAdvanceHintProps {
  state: AutoAdvanceState;
  onPause: () => void;
}

/** Says how the next word comes. */
export function AutoAdvanceHint({ state, onPause }: AutoAdvanceHintProps) {
  const { footer } = useT().review;
  return (
    <View className="mt-1 h-11 justify-center">
      {state === 'running' && <Countdown onPause={onPause} />}
      {state === 'paused' && <Note text={footer.paused} />}
      {state === 'manual' && <Note text={footer.study} />}
    </View>
  );
}

/** Shows time, so it runs for those who see less motion as well. */
const countdown = {
  duration: NEXT_WORD_DELAY_MS,
  easing: Easing.linear,
  reduceMotion: ReduceMotion.Never,
};

/** A picture alone: the round keeps the time. */
function Countdown({ onPause }: { onPause: () => void }) {
  const { footer } = useT().review;
  const passed = useSharedValue(0);
  useEffect(() => {
    passed.set(withTiming(1, countdown));
    return () => cancelAnimation(passed);
  }, [passed]);
  const fill = useAnimatedStyle(() => ({ width: `${passed.get() * 100}%` }));
  return (
    <Pressable
      role="button"
      aria-label={footer.autoNextLabel}
      accessibilityHint={footer.autoNextHint}
      onPress={onPause}
      className="h-11 justify-center gap-1.5"
    >
      <View className="h-1 overflow-hidden rounded-pill bg-line dark:bg-line-dark">
        <Animated.View className="h-full bg-brand/60 dark:bg-brand-mode-dark/60" style={fill} />
      </View>
      <Note text={footer.autoNext} />
    </Pressable>
  );
}

const Note = ({ text }: { text: string }) => (
  <Text className="text-center text-[12px] text-muted dark:text-muted-dark">{text}</Text>
);
