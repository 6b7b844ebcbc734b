import { createContext, type ReactNode, useContext } from 'react';
import { useAppActive } from '@/platform/app-state';

const PageOnScreenContext = createContext(true);

/** Tells its content whether it is on screen. Pages within pages are on screen only together. */
export function MotionActivity({ active, children }: { active: boolean; children: ReactNode }) {
  const surroundingsActive = usePageOnScreen();
  return (
    <PageOnScreenContext.Provider value={surroundingsActive && active}>
      {children}
    </PageOnScreenContext.Provider>
  );
}

export function usePageOnScreen(): boolean {
  return useContext(PageOnScreenContext);
}

/** Looping animations run only while this is true: somebody can see them. */
export function useMotionActive(): boolean {
  const appActive = useAppActive();
  return usePageOnScreen() && appActive;
}
