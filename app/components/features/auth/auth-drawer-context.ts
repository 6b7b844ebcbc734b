/*
 * Lets components below the provider open and close the sign-in drawer without passing props. The
 * context starts as null, so using the hook elsewhere throws at once instead of giving controls
 * that do nothing.
 */
import { createContext, useContext } from 'react';

export interface AuthDrawerControls {
  openAuthDrawer: () => void;
  closeAuthDrawer: () => void;
  /** Opens the drawer, which says why. */
  promptLogin: (title?: string, detail?: string) => void;
}

export const AuthDrawerContext = createContext<AuthDrawerControls | null>(null);

export function useAuthDrawer(): AuthDrawerControls {
  const controls = useContext(AuthDrawerContext);
  if (!controls) throw new Error('useAuthDrawer must be used inside AuthDrawerProvider');
  return controls;
}
