import { useEffect, useRef } from 'react';
import { closeOnBack } from './close-on-back.web';

/** What the key can close, the latest last. */
const open: { press: () => unknown }[] = [];

/**
 * The key goes to what opened last, and so does the browser's Back. What is closing already answers false and leaves
 * it to the one below.
 */
export function useEscapeKey(onPress: () => unknown, enabled: boolean): void {
  const latest = useRef(onPress);
  useEffect(() => {
    latest.current = onPress;
  });

  useEffect(() => {
    if (!enabled) return;
    const entry = { press: () => latest.current() };
    if (open.push(entry) === 1) window.addEventListener('keydown', handleKey, true);
    const stopClosingOnBack = closeOnBack(entry.press);
    return () => {
      stopClosingOnBack();
      open.splice(open.indexOf(entry), 1);
      if (open.length === 0) window.removeEventListener('keydown', handleKey, true);
    };
  }, [enabled]);
}

function handleKey({ key, isComposing }: KeyboardEvent): void {
  if (key !== 'Escape' || isComposing) return;
  // The browser's own dialogs hear the key themselves.
  if (document.querySelector('dialog[open]')) return;
  for (const { press } of [...open].reverse()) if (press() !== false) return;
}
