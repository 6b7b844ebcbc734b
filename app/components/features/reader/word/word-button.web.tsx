import type { MouseEvent } from 'react';
import { StyleSheet } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';
import { isPressSuppressed, pressGuardNow } from '@/components/shared/press/press-guard';
import { READER_LONG_PRESS_MS } from './long-press';
import type { WordButtonProps } from './word-button';

/** One pointer presses one word at a time. */
let pressedInAt = 0;

/** A bare element: a page holds hundreds of words. The paragraph around it hears long presses by itself. */
export function WordButton({ label, style, onPress, children }: WordButtonProps) {
  return createElement('div', {
    role: 'button',
    'aria-label': label,
    style: [styles.button, pressedClass, style],
    onPointerDown: () => {
      pressedInAt = pressGuardNow();
    },
    onClick: ({ detail }: MouseEvent) => {
      // Keys and assistive tools click without a pointer, which counts as no clicks.
      const since = detail > 0 ? pressedInAt : undefined;
      const wasHeld = since !== undefined && pressGuardNow() - since >= READER_LONG_PRESS_MS;
      if (!wasHeld && !isPressSuppressed(since)) onPress();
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
