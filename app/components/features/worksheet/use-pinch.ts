import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

/** Two fingers draw the content larger; the size that they leave it at is handed on, to be drawn sharp. */
export function usePinch(onPinched: (scale: number) => void) {
  const scale = useSharedValue(1);
  const gesture = useMemo(
    () =>
      Gesture.Pinch()
        .runOnJS(true)
        .onUpdate((event) => scale.set(event.scale))
        .onEnd((event) => onPinched(event.scale))
        .onFinalize(() => scale.set(1)),
    [scale, onPinched],
  );
  const style = useAnimatedStyle(() => ({
    transformOrigin: 'top left',
    transform: [{ scale: scale.get() }],
  }));
  return { gesture, style };
}
