/*
 * In a browser the scroll area adds no gesture; touches are shared through listeners on the panel,
 * which set `scrollerHolds` for the pan.
 */
import type { ReactElement, RefObject } from 'react';
import type { View } from 'react-native';
import type { DrawerDrag } from './drawer-drag';
import { useSharedTouches } from './shared-touches.web';

export function DrawerScrollArea({ children }: { children: ReactElement }) {
  return children;
}

export function useDrawerScrolling(panel: RefObject<View | null>, drag: DrawerDrag, visible: boolean): void {
  useSharedTouches(panel, drag.axis, drag.scrollerHolds, visible);
}
