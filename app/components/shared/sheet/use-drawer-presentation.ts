import { createContext, useContext } from 'react';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { useWindowClass } from '../layout/use-window-class';
import {
  type DrawerPresentation,
  isBottomSheet,
  resolveDrawerPresentation,
  type WideDrawerPresentation,
} from './drawer-presentation';

const DrawerPresentationContext = createContext<DrawerPresentation>('bottom');

export const DrawerPresentationProvider = DrawerPresentationContext.Provider;

/** How the enclosing drawer shows; "bottom" outside any. */
export const useDrawerPresentation = (): DrawerPresentation => useContext(DrawerPresentationContext);

/** The id under which a drawer's header puts its title, so that the drawer is named after it. */
export const DrawerTitleIdContext = createContext<string | undefined>(undefined);

/**
 * What sheet content leaves free below its last element, to clear the system's navigation area. An owner
 * outside the drawer passes the presentation that it asks for.
 */
export function useSheetBottomInset(asked?: WideDrawerPresentation): number {
  const { bottom } = useSafeAreaInsets();
  const windowClass = useWindowClass();
  const enclosing = useDrawerPresentation();
  const presentation = asked ? resolveDrawerPresentation(windowClass, asked) : enclosing;
  return isBottomSheet(presentation) ? bottom : 0;
}
