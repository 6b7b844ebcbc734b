import { type ReactElement, type RefObject, useEffect } from 'react';
import type { View } from 'react-native';
import type { DrawerDrag } from './drawer-drag';
import type { DismissAxis } from './use-drawer-motion';

export function DrawerScrollArea({ children }: { children: ReactElement }) {
  return children;
}

/**
 * A browser takes every touch that could scroll away from the drawer's pan. So the page keeps the touches
 * that scroll something, and loses those that can only move the panel.
 */
export function useDrawerScrolling(panel: RefObject<View | null>, drag: DrawerDrag, visible: boolean): void {
  const { axis, scrollerHolds } = drag;
  useEffect(() => {
    const element: unknown = panel.current;
    if (!visible || !(element instanceof HTMLElement)) return;
    let start = { x: 0, y: 0 };
    let movesPanel: boolean | null = null;

    const onPointerDown = (event: PointerEvent) => {
      start = { x: event.clientX, y: event.clientY };
      movesPanel = null;
      scrollerHolds.set(canScrollBack(event.target, element, axis));
    };
    const onTouchMove = (event: TouchEvent) => {
      const [touch] = event.touches;
      if (!touch) return;
      movesPanel ??=
        !scrollerHolds.get() && pointsAlong(axis, touch.clientX - start.x, touch.clientY - start.y);
      if (movesPanel && event.cancelable) event.preventDefault();
    };
    element.addEventListener('pointerdown', onPointerDown, { capture: true });
    element.addEventListener('touchmove', onTouchMove, { passive: false });
    return () => {
      element.removeEventListener('pointerdown', onPointerDown, { capture: true });
      element.removeEventListener('touchmove', onTouchMove);
    };
  }, [panel, axis, scrollerHolds, visible]);
}

function canScrollBack(target: EventTarget | null, panel: HTMLElement, axis: DismissAxis): boolean {
  let element = target instanceof Element ? target : null;
  while (element && element !== panel) {
    if ((axis === 'down' ? element.scrollTop : element.scrollLeft) > 0) return true;
    element = element.parentElement;
  }
  return false;
}

const pointsAlong = (axis: DismissAxis, x: number, y: number): boolean =>
  axis === 'down' ? y > Math.abs(x) : x > Math.abs(y);
