import type { WindowClass } from '../layout/window-class';

/**
 * How a drawer shows: a sheet at the bottom edge (full width, or floating with a limited width), a card
 * in the centre, or a panel at the trailing edge.
 */
export type DrawerPresentation = 'bottom' | 'floatingBottom' | 'card' | 'side';

/** What an owner may ask for on medium and expanded windows. */
export type WideDrawerPresentation = 'card' | 'side' | 'bottom';

export const CARD_WIDTH = 560;
/** Space kept on each side of a card. */
export const CARD_MARGIN = 40;
export const CARD_MAX_HEIGHT = 860;
export const SIDE_PANEL_WIDTH = 400;
/** Gap between a side panel and the safe area. */
export const SIDE_PANEL_MARGIN = 12;
export const WIDE_BOTTOM_WIDTH = 600;

export function resolveDrawerPresentation(
  windowClass: WindowClass,
  asked: WideDrawerPresentation = 'card',
): DrawerPresentation {
  if (windowClass === 'compact') return 'bottom';
  return asked === 'bottom' ? 'floatingBottom' : asked;
}

/** The panel's width, or null where it spans the window. */
export function drawerWidth(
  presentation: DrawerPresentation,
  windowWidth: number,
  cardWidth = CARD_WIDTH,
): number | null {
  switch (presentation) {
    case 'card':
      return Math.min(cardWidth, windowWidth - 2 * CARD_MARGIN);
    case 'side':
      return Math.min(SIDE_PANEL_WIDTH, Math.round(windowWidth / 2) - SIDE_PANEL_MARGIN);
    case 'floatingBottom':
      return Math.min(WIDE_BOTTOM_WIDTH, windowWidth);
    case 'bottom':
      return null;
  }
}

export function cardHeightLimit({
  bottomInset,
  topInset,
  windowHeight,
}: {
  bottomInset: number;
  topInset: number;
  windowHeight: number;
}): number {
  const room = windowHeight - topInset - bottomInset - 2 * CARD_MARGIN;
  return Math.max(0, Math.min(CARD_MAX_HEIGHT, room));
}

export const isBottomSheet = (presentation: DrawerPresentation): boolean =>
  presentation === 'bottom' || presentation === 'floatingBottom';

export interface DrawerShape {
  width: number | null;
  height?: number;
  maxHeight?: number;
  /** How far the closed drawer lies from its open place. */
  closedOffset: number;
}

export function drawerShape(
  presentation: DrawerPresentation,
  window: { width: number; height: number },
  insets: { top: number; right: number; bottom: number },
  asked: { height?: number; maxHeight?: number; wideWidth?: number },
): DrawerShape {
  const width = drawerWidth(presentation, window.width, asked.wideWidth);
  if (presentation === 'side') {
    return { width, closedOffset: (width ?? window.width) + SIDE_PANEL_MARGIN + insets.right };
  }
  const { height, maxHeight } = asked;
  if (presentation !== 'card') return { width, height, maxHeight, closedOffset: window.height };
  const limit = cardHeightLimit({
    bottomInset: insets.bottom,
    topInset: insets.top,
    windowHeight: window.height,
  });
  return {
    width,
    height: height && Math.min(height, limit),
    maxHeight: Math.min(maxHeight ?? limit, limit),
    closedOffset: window.height,
  };
}
