import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';

const growth = { duration: 420, easing: Easing.out(Easing.cubic) };

/** How far the round has come. */
export function ReviewProgress({ position, total }: { position: number; total: number }) {
  const { progress } = useT().review;
  const fraction = total > 0 ? Math.min(1, position / total) : 0;
  const shown = useSharedValue(fraction);
  const drawn = useRef(fraction);
  useEffect(() => {
    if (drawn.current === fraction) return;
    drawn.current = fraction;
    shown.set(withTiming(fraction, growth));
  }, [fraction, shown]);
  const fill = useAnimatedStyle(() => ({ width: `${shown.get() * 100}%` }));
  return (
    <View
      accessible
      role="progressbar"
      aria-label={progress(position, total)}
      aria-valuemin={0}
      aria-valuemax={total}
      aria-valuenow={position}
      className="flex-row items-center gap-3"
    >
      <View className="h-2.5 flex-1 overflow-hidden rounded-pill bg-line dark:bg-line-dark">
        <Animated.View className="h-full rounded-pill bg-brand dark:bg-brand-mode-dark" style={fill} />
      </View>
      <Text className="min-w-11 text-right font-semibold text-[13px] text-muted dark:text-muted-dark">
        {`${position} / ${total}`}
      </Text>
    </View>
  );
}
