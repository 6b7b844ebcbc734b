import { useEffect, useRef } from 'react';

/** What the key can close, the latest last. */
const open: { press: () => void }[] = [];

/** The key goes to what opened last, and to none of these while a modal dialog lies above the page. */
export function useEscapeKey(onPress: () => void, enabled: boolean): void {
  const latest = useRef(onPress);
  useEffect(() => {
    latest.current = onPress;
  });

  useEffect(() => {
    if (!enabled) return;
    const entry = { press: () => latest.current() };
    if (open.push(entry) === 1) window.addEventListener('keydown', handleKey, true);
    return () => {
      open.splice(open.indexOf(entry), 1);
      if (open.length === 0) window.removeEventListener('keydown', handleKey, true);
    };
  }, [enabled]);
}

function handleKey({ key, isComposing }: KeyboardEvent): void {
  if (key !== 'Escape' || isComposing) return;
  if (document.querySelector('[aria-modal="true"], dialog[open]')) return;
  open.at(-1)?.press();
}
