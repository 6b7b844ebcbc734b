import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';

const SCROLL_KEYS = new Set(['PageDown', 'PageUp', ' ', 'ArrowDown', 'ArrowUp', 'Home', 'End']);

// The keys that scroll go to what has the focus. On a page that was just opened nothing has it: its text takes it.
window.addEventListener('keydown', (event) => {
  if (document.activeElement !== document.body || event.defaultPrevented || !SCROLL_KEYS.has(event.key))
    return;
  const middle = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
  for (let element = middle; element instanceof HTMLElement; element = element.parentElement) {
    const isScroller = /auto|scroll/.test(getComputedStyle(element).overflowY);
    if (!isScroller || element.scrollHeight <= element.clientHeight) continue;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
    return;
  }
});

/** A browser drops the focus with the screen that goes: it belongs on what had it when this one was left. */
export function FocusKeeper({ active, children }: { active: boolean; children: ReactNode }) {
  const last = useRef<HTMLElement | null>(null);
  useEffect(() => {
    if (active && document.activeElement === document.body) last.current?.focus({ preventScroll: true });
  }, [active]);
  return (
    <View
      style={{ display: 'contents' }}
      onFocus={(event) => {
        const target: unknown = event.target;
        if (target instanceof HTMLElement) last.current = target;
      }}
    >
      {children}
    </View>
  );
}
