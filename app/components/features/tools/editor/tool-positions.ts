import type { ToolKey } from '../dictionary-tools';

/** The place of each tool, 0 for the top row, while rows are dragged about. */
export type ToolPositions = Readonly<Partial<Record<ToolKey, number>>>;

export const toolPositions = (order: readonly ToolKey[]): ToolPositions =>
  Object.fromEntries(order.map((key, index) => [key, index]));

export const orderFromPositions = (positions: ToolPositions): ToolKey[] =>
  (Object.keys(positions) as ToolKey[]).sort((a, b) => (positions[a] ?? 0) - (positions[b] ?? 0));

/** The rows in between make room. */
export function moveToolPosition(positions: ToolPositions, from: number, to: number): ToolPositions {
  'worklet';
  const moved = (slot: number) => {
    if (slot === from) return to;
    if (from < slot && slot <= to) return slot - 1;
    if (to <= slot && slot < from) return slot + 1;
    return slot;
  };
  return Object.fromEntries(Object.entries(positions).map(([key, slot]) => [key, moved(slot)]));
}

/** How close to an edge of the page a finger makes it scroll, in points. */
const EDGE = 64;
/** In points a second, at the edge itself. */
const EDGE_SPEED = 640;

/** How fast a page scrolls under a finger that drags something: upwards below 0, and 0 away from its edges. */
export function edgeScrollSpeed(finger: number, { top, bottom }: { top: number; bottom: number }): number {
  'worklet';
  const above = Math.min(Math.max(top + EDGE - finger, 0), EDGE);
  const below = Math.min(Math.max(finger - (bottom - EDGE), 0), EDGE);
  return ((below - above) / EDGE) * EDGE_SPEED;
}

/** The slot that a row has reached, `offset` points below its start. */
export function dragTargetIndex(start: number, offset: number, rowHeight: number, count: number): number {
  'worklet';
  if (count <= 0 || rowHeight <= 0) return 0;
  return Math.min(Math.max(Math.round(start + offset / rowHeight), 0), count - 1);
}
