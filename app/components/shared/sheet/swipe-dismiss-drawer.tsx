import type { ReactNode } from 'react';
import { useLaunchDeferred } from '@/state/use-launch-deferred';
import { WithLaterCode } from '../layout/with-later-code';
import type { WideDrawerPresentation } from './drawer-presentation';
import { PreparedDrawer } from './prepared-drawer';

/** What a drawer hands to its content. */
export interface DrawerControls {
  /** Slides the drawer out. What comes after it, such as another screen or drawer, awaits its answer. */
  close: () => Promise<void>;
}

export type DrawerContent = ReactNode | ((drawer: DrawerControls) => ReactNode);

export interface SwipeDismissDrawerProps {
  visible: boolean;
  /** Called once the drawer has slid out; the owner then sets `visible` to false. */
  onClose: () => void;
  children: DrawerContent;
  /** Names the backdrop, which closes the drawer. */
  accessibilityLabel?: string;
  className?: string;
  /** In points; a side panel is as high as its content. */
  height?: number;
  maxHeight?: number;
  swipeToDismiss?: boolean;
  /** How the drawer shows on medium and expanded windows. */
  wide?: WideDrawerPresentation;
  /** The width of a card, in points. */
  wideWidth?: number;
}

/**
 * A modal panel over a dimmed backdrop, in the shape that suits the window. Content that scrolls does so in a
 * `KeyboardAwareScrollView`, which shares the finger with the drawer.
 */
export function SwipeDismissDrawer(props: SwipeDismissDrawerProps) {
  if (!useLaunchDeferred(props.visible)) return null;
  return (
    <WithLaterCode wanted={props.visible} onGiveUp={props.onClose}>
      {() => <PreparedDrawer {...props} />}
    </WithLaterCode>
  );
}
