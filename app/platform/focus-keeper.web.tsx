import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import './scroll-help.web';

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
