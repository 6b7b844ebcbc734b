export type WindowClass = 'compact' | 'medium' | 'expanded';

/** The widths from which wider layouts begin. */
export const WINDOW_BREAKPOINTS = { medium: 768, expanded: 1024, sidebarLabels: 1280 } as const;

export function windowClassForWidth(width: number): WindowClass {
  if (width >= WINDOW_BREAKPOINTS.expanded) return 'expanded';
  return width >= WINDOW_BREAKPOINTS.medium ? 'medium' : 'compact';
}
