import { createContext } from 'react';
import type { DismissAxis, DrawerMotion } from './use-drawer-motion';

/** The drag of the enclosing drawer, for the scroll views that share the finger with it. */
export interface DrawerDrag extends Pick<DrawerMotion, 'pan' | 'scrollerHolds'> {
  axis: DismissAxis;
}

export const DrawerDragContext = createContext<DrawerDrag | null>(null);
