const CARD_MARGINS = 32;
const WIDE_CONTENT = 600;

/** The side of the stroke view: it fits the card, and the screen is high enough to show it whole. */
export function strokeCanvasSize(contentWidth: number, visibleHeight = Number.POSITIVE_INFINITY): number {
  const largest = contentWidth >= WIDE_CONTENT ? 440 : 320;
  return Math.max(0, Math.min(contentWidth - CARD_MARGINS, visibleHeight - CARD_MARGINS, largest));
}
