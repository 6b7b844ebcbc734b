import { type ReactNode, useRef } from 'react';
import type { ColorValue, RefreshControlProps, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useT } from '@/i18n';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { Pressable } from '../press/pressable';
import { usePressGuard } from '../press/use-press-guard';
import { useSharedTouches } from '../sheet/shared-touches.web';
import { LoadingIndicator } from '../status/loading-indicator';
import { Text } from '../text/text';

const REFRESH_DISTANCE = 64;
const LONGEST_PULL = 96;
/** The spinner follows the finger at half its pace. */
const PULL_RESISTANCE = 0.5;
const DISC_SIZE = 40;
const DISC_SCALE = 0.78;

/** Wraps a scroll view: a pull at its top refreshes, and so does a button that shows with the focus. */
export function RefreshControl({
  refreshing,
  onRefresh = () => {},
  colors,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const { refresh } = useT().common;
  const guard = usePressGuard();
  const box = useRef<View>(null);
  const pulled = useSharedValue(0);
  const scrollerHolds = useSharedValue(false);
  useSharedTouches(box, 'down', scrollerHolds);
  const spinnerPrepared = useLaunchDeferred(refreshing);

  const pan = Gesture.Pan()
    .activeOffsetY(10)
    .failOffsetX([-20, 20])
    .onStart(() => {
      if (!scrollerHolds.get()) scheduleOnRN(guard.activate);
    })
    .onUpdate(({ translationY }) => {
      if (scrollerHolds.get()) return;
      pulled.set(Math.min(Math.max(0, translationY * PULL_RESISTANCE), LONGEST_PULL));
    })
    .onFinalize((_event, ended) => {
      scheduleOnRN(guard.release);
      if (ended && pulled.get() >= REFRESH_DISTANCE) scheduleOnRN(onRefresh);
      pulled.set(withTiming(0));
    });

  return (
    <GestureDetector gesture={pan}>
      <Animated.View ref={box} style={style}>
        {children}
        <Pressable
          role="button"
          onPress={onRefresh}
          className="absolute top-2 self-center rounded-pill bg-elevated px-4 py-2 opacity-0 focus:opacity-100 dark:bg-elevated-dark"
          style={{ pointerEvents: 'none' }}
        >
          <Text className="text-[13px] text-ink dark:text-ink-dark">{refresh}</Text>
        </Pressable>
        {spinnerPrepared && <Spinner refreshing={refreshing} pulled={pulled} color={colors?.[0]} />}
      </Animated.View>
    </GestureDetector>
  );
}

/** Android's refresh spinner: a disc that comes down from the top edge. */
function Spinner({
  refreshing,
  pulled,
  color,
}: {
  refreshing: boolean;
  pulled: SharedValue<number>;
  color?: ColorValue;
}) {
  const style = useAnimatedStyle(() => {
    const place = Math.max(pulled.get(), refreshing ? REFRESH_DISTANCE / 2 : 0);
    return {
      opacity: Math.min(1, place / 24),
      transform: [{ translateY: place - DISC_SIZE }, { scale: DISC_SCALE }],
    };
  });
  return (
    <Animated.View
      aria-hidden={!refreshing}
      className="absolute top-0 items-center justify-center self-center rounded-full bg-elevated shadow-md dark:bg-surface-dark"
      style={[{ width: DISC_SIZE, height: DISC_SIZE, pointerEvents: 'none' }, style]}
    >
      <LoadingIndicator color={typeof color === 'string' ? color : undefined} />
    </Animated.View>
  );
}
