/** In points, from the board's top left corner. */
export interface TileBox {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export interface FlowLayoutOptions {
  /** Between two tiles of a row. */
  gap: number;
  rowGap: number;
  tileHeight: number;
  originX?: number;
  originY?: number;
}

export interface FlowLayoutResult {
  /** In the order of the tiles. */
  boxes: TileBox[];
  rows: number;
  height: number;
}

/** Where a dragged tile is: 1 over the answer, 0 over the pool. */
export type DropZone = 0 | 1;

/** Lays tiles out in centred rows, as many in each as fit. */
export function flowLayout(
  widths: readonly number[],
  maxWidth: number,
  { gap, rowGap, tileHeight, originX = 0, originY = 0 }: FlowLayoutOptions,
): FlowLayoutResult {
  const rows: { widths: number[]; width: number }[] = [];
  for (const asked of widths) {
    const width = Math.min(Math.max(0, asked), Math.max(0, maxWidth));
    const row = rows.at(-1);
    if (row && row.width + gap + width <= maxWidth) {
      row.widths.push(width);
      row.width += gap + width;
    } else rows.push({ widths: [width], width });
  }
  const boxes = rows.flatMap((row, index) => {
    let x = originX + Math.max(0, (maxWidth - row.width) / 2);
    return row.widths.map((width) => {
      const box = { x, y: originY + index * (tileHeight + rowGap), width, height: tileHeight };
      x += width + gap;
      return box;
    });
  });
  return { boxes, rows: rows.length, height: flowHeight(rows.length, tileHeight, rowGap) };
}

export const flowHeight = (rows: number, tileHeight: number, rowGap: number): number =>
  rows === 0 ? 0 : rows * tileHeight + (rows - 1) * rowGap;

/** The answer as it would be if the dragged tile were dropped now. */
export function previewOrder(
  placed: readonly string[],
  draggedId: string,
  zone: DropZone,
  index: number,
): string[] {
  const rest = placed.filter((id) => id !== draggedId);
  if (zone === 0) return rest;
  const place = Math.min(rest.length, Math.max(0, index));
  return [...rest.slice(0, place), draggedId, ...rest.slice(place)];
}

/** Rows are told apart by more than this. */
const SAME_ROW = 0.5;

/** Between which of the placed tiles a point lies. For the UI thread, at each movement of a drag. */
export function insertionIndex(boxes: readonly TileBox[], x: number, y: number): number {
  'worklet';
  let rowTop = 0;
  let nearest = Number.POSITIVE_INFINITY;
  for (const box of boxes) {
    const distance = Math.abs(box.y + box.height / 2 - y);
    // Of two rows about as near, the upper one.
    if (distance < nearest - SAME_ROW) {
      nearest = distance;
      rowTop = box.y;
    }
  }
  let end = 0;
  for (let index = 0; index < boxes.length; index++) {
    const box = boxes[index];
    if (!box || Math.abs(box.y - rowTop) > SAME_ROW) continue;
    if (x < box.x + box.width / 2) return index;
    end = index + 1;
  }
  return end;
}

export function zoneAt(y: number, answerBottom: number): DropZone {
  'worklet';
  return y < answerBottom ? 1 : 0;
}
