import type { ReactNode } from 'react';
import { type PressableStateCallbackType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { READER_LONG_PRESS_MS } from './long-press';

export interface WordButtonProps {
  label: string;
  onPress: () => void;
  onLongPress: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function WordButton({ label, style, ...rest }: WordButtonProps) {
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      accessibilityLanguage="ja-JP"
      delayLongPress={READER_LONG_PRESS_MS}
      style={(state) => [style, pressedStyle(state)]}
      {...rest}
    />
  );
}

export function pressedStyle({ pressed }: PressableStateCallbackType) {
  return pressed ? styles.pressed : styles.released;
}

const styles = StyleSheet.create({ pressed: { opacity: 0.55 }, released: { opacity: 1 } });
