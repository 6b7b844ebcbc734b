/** Gap between a drawer and the top safe-area inset while the keyboard pushes the drawer up. */
export const DRAWER_KEYBOARD_TOP_GAP = 8;
/** Space kept above and below the focused input when it is scrolled into view. */
export const FOCUSED_INPUT_MARGIN = 24;

/**
 * How far the keyboard covers the window, in points. With a known screen bottom, a keyboard that ends
 * above it floats and covers nothing.
 */
export function keyboardOverlap(
  frame: { screenY: number; height: number } | null,
  windowHeight: number,
  { screenBottom }: { screenBottom?: number } = {},
): number {
  if (!frame || frame.height <= 0) return 0;
  if (screenBottom !== undefined && frame.screenY + frame.height < screenBottom - 1) return 0;
  const overlap = windowHeight - frame.screenY;
  return Number.isFinite(overlap) ? Math.min(Math.max(overlap, 0), windowHeight) : 0;
}

export function drawerMaxHeight({
  keyboardInset,
  maxHeight,
  topInset,
  windowHeight,
}: {
  keyboardInset: number;
  maxHeight?: number;
  topInset: number;
  windowHeight: number;
}): number {
  'worklet';
  const ownLimit = maxHeight ?? windowHeight;
  if (keyboardInset <= 0) return ownLimit;
  const room = windowHeight - topInset - DRAWER_KEYBOARD_TOP_GAP - keyboardInset;
  return Math.max(0, Math.min(ownLimit, room));
}

interface FocusedInput {
  contentHeight?: number;
  inputHeight: number;
  inputY: number;
  margin?: number;
  offset: number;
  viewportHeight: number;
}

/** The offset to scroll to so that the focused input shows with its margins, or null to stay. */
export function focusedInputScrollTarget(input: FocusedInput): number | null {
  const { contentHeight, offset, viewportHeight } = input;
  if (viewportHeight <= 0) return null;
  const wanted = wantedOffset(input);
  if (wanted === null) return null;
  const highest = contentHeight === undefined ? wanted : Math.max(0, contentHeight - viewportHeight);
  const target = Math.min(wanted, highest);
  return Math.abs(target - offset) < 1 ? null : target;
}

function wantedOffset({
  inputHeight,
  inputY,
  margin = FOCUSED_INPUT_MARGIN,
  offset,
  viewportHeight,
}: FocusedInput) {
  const top = Math.max(0, inputY - margin);
  const bottom = inputY + inputHeight + margin;
  if (bottom - top > viewportHeight || top < offset) return top;
  return bottom > offset + viewportHeight ? bottom - viewportHeight : null;
}
