export type SwipeDirection = 'left' | 'right';

export type SwipeOutcome =
  { type: 'select'; index: number } | { type: 'boundary'; direction: SwipeDirection };

/** The finger's way before a strip of pages follows it, and how far it may stray up or down before that. */
export const DRAG_START_DISTANCE = 24;
export const DRAG_STRAY_DISTANCE = 20;

/** A swipe is at least this many points long, and at least this share of a page. */
export const SWIPE_DISTANCE = 56;
const SWIPE_SHARE = 0.2;

/** How much longer than high a swipe must be. */
const SWIPE_SLANT = 1.2;

export const TRANSITION_DURATION = 240;

/** Null for a drag that was too short or too steep. */
export function swipeDirection(
  translationX: number,
  translationY: number,
  pageWidth: number,
): SwipeDirection | null {
  'worklet';
  const distance = Math.abs(translationX);
  const isSwipe =
    distance >= Math.max(SWIPE_DISTANCE, SWIPE_SHARE * pageWidth) &&
    distance > SWIPE_SLANT * Math.abs(translationY);
  if (!isSwipe) return null;
  return translationX > 0 ? 'right' : 'left';
}

/** A swipe to the left leads to the next page. */
export function resolveHorizontalSwipe({
  direction,
  index,
  pageCount,
}: {
  direction: SwipeDirection;
  index: number;
  pageCount: number;
}): SwipeOutcome {
  'worklet';
  const proposed = direction === 'left' ? index + 1 : index - 1;
  return proposed >= 0 && proposed < pageCount
    ? { type: 'select', index: proposed }
    : { type: 'boundary', direction };
}
