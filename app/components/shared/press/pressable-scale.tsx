import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PRESS_DIMMING, PRESS_IN_MS, PRESS_OUT_MS, PRESS_SHRINKING } from './press-motion';
import { Pressable, type PressableProps } from './pressable';

const fillStyle = { flex: 1 };

export interface PressableScaleProps extends Omit<PressableProps, 'style' | 'children'> {
  surfaceStyle?: StyleProp<ViewStyle>;
  /** Takes all free space along the parent's main axis. */
  fill?: boolean;
  children?: ReactNode;
}

/** The surface of cards: it dims and shrinks a little under the finger. */
export function PressableScale({
  className,
  surfaceStyle,
  fill = false,
  children,
  onPressIn,
  onPressOut,
  ...rest
}: PressableScaleProps) {
  const pressed = useSharedValue(0);
  const pressedStyle = useAnimatedStyle(() => ({
    opacity: 1 - PRESS_DIMMING * pressed.get(),
    transform: [{ scale: 1 - PRESS_SHRINKING * pressed.get() }],
  }));
  return (
    <Pressable
      {...rest}
      style={fill && fillStyle}
      onPressIn={(event) => {
        pressed.set(withTiming(1, { duration: PRESS_IN_MS }));
        onPressIn?.(event);
      }}
      onPressOut={(event) => {
        pressed.set(withTiming(0, { duration: PRESS_OUT_MS }));
        onPressOut?.(event);
      }}
    >
      <Animated.View className={className} style={[fill && fillStyle, surfaceStyle, pressedStyle]}>
        {children}
      </Animated.View>
    </Pressable>
  );
}
