import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { ICON_SIZE } from './tab-bar-defaults';
import { resolveIcon, type TabItem } from './tab-item';

const CROSS_FADE_MS = 200;

export const selectionEasing = Easing.bezier(0, 0, 0.58, 1);

/** The item's icon, which fades between its two states. */
export function AnimatedTabIcon({ tab, focused, color }: { tab: TabItem; focused: boolean; color: string }) {
  const draw = useMemo(() => resolveIcon(tab.renderIcon), [tab.renderIcon]);
  const focus = useSharedValue(focused ? 1 : 0);
  // Until the item changes for the first time, one of its states is all that can be seen.
  const [firstFocused] = useState(focused);
  const drawsBoth = useLaunchDeferred(focused !== firstFocused);
  useEffect(() => {
    focus.set(withTiming(focused ? 1 : 0, { duration: CROSS_FADE_MS, easing: selectionEasing }));
  }, [focus, focused]);
  const fadingOut = useAnimatedStyle(() => ({ opacity: 1 - focus.get() }));
  const fadingIn = useAnimatedStyle(() => ({ opacity: focus.get() }));
  return (
    <View style={styles.box}>
      {(drawsBoth || !firstFocused) && (
        <Animated.View style={[styles.layer, fadingOut]}>
          {draw({ color, size: ICON_SIZE, focused: false })}
        </Animated.View>
      )}
      {(drawsBoth || firstFocused) && (
        <Animated.View style={[styles.layer, fadingIn]}>
          {draw({ color, size: ICON_SIZE, focused: true })}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: ICON_SIZE, height: ICON_SIZE },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
