import { spacing } from '../theme/theme-tokens';
import { WINDOW_BREAKPOINTS, windowClassForWidth } from './window-class';

export type SideNavVariant = 'rail' | 'sidebar';

export const SIDE_NAV_WIDTH: Readonly<Record<SideNavVariant, number>> = { rail: 84, sidebar: 248 };

/** Wide pages, in points: a centred container with a main column beside a side rail. */
export const WEB_LAYOUT = {
  container: 1280,
  gutter: 24,
  gap: 40,
  gapNarrow: 32,
  rail: 352,
  railNarrow: 320,
  /** The side rail of the vocabulary page. */
  wordRail: 340,
  /** The side rail of the wide library and blog lists. */
  listRail: 304,
  /** The navigation column of the wide account pages. */
  accountNav: 256,
  /** The narrowest main column that still counts as room. */
  minMain: 560,
};

const ROOM_MARGIN = 40;

/** The measures of a wide page in one window. */
export interface WebLayoutMetrics {
  twoColumns: boolean;
  navWidth: number;
  contentWidth: number;
  gutter: number;
  gap: number;
  rail: number;
}

/** Wider windows have a side navigation in place of the tab bar. */
export function sideNavFor(width: number): SideNavVariant | null {
  if (windowClassForWidth(width) === 'compact') return null;
  return width >= WINDOW_BREAKPOINTS.sidebarLabels ? 'sidebar' : 'rail';
}

/** The window's width decides on the form; the page has what the system's insets at the sides leave of it. */
export function webLayoutFor(width: number, { withNav = true, pageWidth = width } = {}): WebLayoutMetrics {
  const sideNav = withNav ? sideNavFor(width) : null;
  const navWidth = sideNav ? SIDE_NAV_WIDTH[sideNav] : 0;
  const contentWidth = Math.max(0, pageWidth - navWidth);
  const gutter = webGutter(width);
  const roomyWidth = WEB_LAYOUT.rail + WEB_LAYOUT.gap + WEB_LAYOUT.minMain + ROOM_MARGIN;
  const roomy = contentWidth - 2 * gutter >= roomyWidth;
  return {
    twoColumns: windowClassForWidth(width) === 'expanded',
    navWidth,
    contentWidth,
    gutter,
    gap: roomy ? WEB_LAYOUT.gap : WEB_LAYOUT.gapNarrow,
    rail: roomy ? WEB_LAYOUT.rail : WEB_LAYOUT.railNarrow,
  };
}

/** The space on each side of a wide page's container. */
export function webContainerInset(width: number): number {
  return Math.max(webGutter(width), Math.floor((width - WEB_LAYOUT.container) / 2));
}

function webGutter(width: number): number {
  return windowClassForWidth(width) === 'compact' ? spacing.page : WEB_LAYOUT.gutter;
}
