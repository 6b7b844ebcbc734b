import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { useMotionActive } from '@/components/shared/status/motion-activity';
import { useWindowSize } from '@/platform/safe-area';
import { useScreenFocused } from './use-screen-focused';

interface Size {
  width: number;
  height: number;
}

interface Box extends Size {
  x: number;
  y: number;
}

const SEEN_POLL_MS = 400;
const SEEN_MIN_FRACTION = 0.5;

/** Calls back once, when half of the view has first been on the screen. */
export function useSeenOnce(view: RefObject<View | null>, onSeen: () => void, enabled = true): void {
  const seen = useRef(false);
  const motionActive = useMotionActive();
  const focused = useScreenFocused();
  const watching = enabled && focused && motionActive;
  const window = useWindowSize();
  const tell = useEffectEvent(onSeen);
  const isInView = useEffectEvent((box: Box) => visibleShare(box, window) >= SEEN_MIN_FRACTION);

  useEffect(() => {
    if (!watching || seen.current) return;
    const check = () =>
      view.current?.measureInWindow((x, y, width, height) => {
        if (seen.current || !isInView({ x, y, width, height })) return;
        seen.current = true;
        clearInterval(timer);
        tell();
      });
    const timer = setInterval(check, SEEN_POLL_MS);
    check();
    return () => clearInterval(timer);
  }, [watching, view]);
}

/** How much of a view is on the screen. One that fills the screen counts as whole. */
export function visibleShare({ x, y, width, height }: Box, window: Size): number {
  if (Math.min(width, height, window.width, window.height) <= 0) return 0;
  const share = (start: number, length: number, limit: number) =>
    Math.max(0, Math.min(start + length, limit) - Math.max(start, 0)) / Math.min(length, limit);
  return Math.min(share(x, width, window.width), share(y, height, window.height));
}
