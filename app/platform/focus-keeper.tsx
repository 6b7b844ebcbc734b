import type { ReactNode } from 'react';

/** Android returns to the view that had the focus by itself. */
export const FocusKeeper = ({ children }: { active: boolean; children: ReactNode }): ReactNode => children;
