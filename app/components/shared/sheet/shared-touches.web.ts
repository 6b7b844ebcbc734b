import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import { isPageEnlarged, usePageEnlarged } from '@/platform/enlarged-page.web';
import type { DismissAxis } from './use-drawer-motion';

/** A shared value, or anything else that keeps the answer. */
export interface Flag {
  get(): boolean;
  set(value: boolean): void;
}

/**
 * A browser takes every touch that could scroll away from a pan. So content that can scroll back keeps the
 * touch, told by `scrollerHolds`, and the page loses touches that can only feed the pan.
 */
export function useSharedTouches(
  view: RefObject<View | null>,
  axis: DismissAxis,
  scrollerHolds: Flag,
  active = true,
): void {
  const enlarged = usePageEnlarged();
  useEffect(() => {
    const element: unknown = view.current;
    if (!active || !(element instanceof HTMLElement)) return;
    // What no scroll view within takes is the pan's, but for two fingers that make the page larger.
    element.style.touchAction = enlarged ? 'auto' : 'pinch-zoom';
  }, [view, active, enlarged]);

  useEffect(() => {
    const element: unknown = view.current;
    if (!active || !(element instanceof HTMLElement)) return;
    let start = { x: 0, y: 0 };
    let feedsPan: boolean | null = null;

    const onPointerDown = (event: PointerEvent) => {
      start = { x: event.clientX, y: event.clientY };
      feedsPan = null;
      scrollerHolds.set(canScrollBack(event.target, element, axis));
    };
    const onTouchMove = (event: TouchEvent) => {
      const [touch, second] = event.touches;
      if (!touch) return;
      if (second) feedsPan = false;
      feedsPan ??=
        !scrollerHolds.get() && pointsAlong(axis, touch.clientX - start.x, touch.clientY - start.y);
      if (feedsPan && event.cancelable) event.preventDefault();
    };
    element.addEventListener('pointerdown', onPointerDown, { capture: true });
    element.addEventListener('touchmove', onTouchMove, { passive: false });
    return () => {
      element.removeEventListener('pointerdown', onPointerDown, { capture: true });
      element.removeEventListener('touchmove', onTouchMove);
    };
  }, [view, axis, scrollerHolds, active]);
}

function canScrollBack(target: EventTarget | null, limit: HTMLElement, axis: DismissAxis): boolean {
  if (isPageEnlarged()) return true;
  let element = target instanceof Element ? target : null;
  while (element && element !== limit) {
    if ((axis === 'down' ? element.scrollTop : element.scrollLeft) > 0) return true;
    element = element.parentElement;
  }
  return false;
}

const pointsAlong = (axis: DismissAxis, x: number, y: number): boolean =>
  axis === 'down' ? y > Math.abs(x) : x > Math.abs(y);
