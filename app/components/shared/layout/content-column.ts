import { spacing } from '../theme/theme-tokens';
import { WEB_LAYOUT } from './web-layout';

/** The widest that a centred column of content may grow, in points. */
export const CONTENT_WIDTH = { page: 720, reading: 680, sheet: 560, wide: 1080, web: WEB_LAYOUT.container };

/** The space on each side of a centred column. */
export function columnGutter(
  width: number,
  maxWidth: number = CONTENT_WIDTH.page,
  minGutter: number = spacing.page,
): number {
  return Math.max(minGutter, Math.floor((width - maxWidth) / 2));
}

export function columnContentWidth(width: number, maxWidth?: number, minGutter?: number): number {
  return Math.max(0, width - 2 * columnGutter(width, maxWidth, minGutter));
}

/** A header clears the system's window controls where they lie over its leading edge. */
export function headerLeadingPadding(gutter: number, windowControlsInset: number): number {
  return windowControlsInset > 0 ? Math.max(gutter, windowControlsInset + spacing.compact) : gutter;
}
