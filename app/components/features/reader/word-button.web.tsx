import type { KeyboardEvent, MouseEvent } from 'react';
import { StyleSheet } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';
import { isPressSuppressed, pressGuardNow } from '@/components/shared/press-guard';
import type { WordButtonProps } from './word-button';

export const READER_LONG_PRESS_MS = 350;

/** One pointer presses one word at a time. */
let pressedInAt = 0;

/** A bare element: a page holds hundreds of words. The paragraph around it hears long presses by itself. */
export function WordButton({ label, style, onPress, children }: WordButtonProps) {
  return createElement('div', {
    role: 'button',
    tabIndex: 0,
    'aria-label': label,
    style: [styles.button, pressedClass, style],
    onPointerDown: () => {
      pressedInAt = pressGuardNow();
    },
    onClick: ({ detail }: MouseEvent) => {
      // Assistive tools click without a pointer, which counts as no clicks.
      const wasHeld = detail > 0 && pressGuardNow() - pressedInAt >= READER_LONG_PRESS_MS;
      if (!wasHeld && !isPressSuppressed(pressedInAt)) onPress();
    },
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Enter' || event.key === ' ') {
        event.preventDefault();
        onPress();
      }
    },
    children,
  });
}

const pressedClass = { $$css: true, word: 'active:opacity-55' };

const styles = StyleSheet.create({
  button: {
    boxSizing: 'border-box',
    cursor: 'pointer',
    display: 'flex',
    flexDirection: 'column',
    flexShrink: 0,
    minWidth: 0,
    position: 'relative',
  },
});
