import { type ReactElement, type RefObject, useContext, useMemo } from 'react';
import type { View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { type DrawerDrag, DrawerDragContext } from './drawer-drag';

/**
 * Around a scroll view in a drawer: a downward drag first scrolls back to the top, and a new one from
 * there moves the drawer. `scrolled` tells whether the content is away from its top.
 */
export function DrawerScrollArea({
  scrolled,
  children,
}: {
  scrolled: SharedValue<boolean>;
  children: ReactElement;
}) {
  const drawer = useContext(DrawerDragContext);
  const scrolling = useMemo(() => {
    if (drawer?.axis !== 'down') return null;
    const { pan, scrollerHolds } = drawer;
    return Gesture.Native()
      .simultaneousWithExternalGesture(pan)
      .shouldCancelWhenOutside(false)
      .onBegin(() => scrollerHolds.set(scrolled.get()))
      .onFinalize(() => scrollerHolds.set(false));
  }, [drawer, scrolled]);
  return scrolling ? <GestureDetector gesture={scrolling}>{children}</GestureDetector> : children;
}

/** Nothing to add here: a browser needs it to share the finger between page and panel. */
export function useDrawerScrolling(
  _panel: RefObject<View | null>,
  _drag: DrawerDrag,
  _visible: boolean,
): void {}
