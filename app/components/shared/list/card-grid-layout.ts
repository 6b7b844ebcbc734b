import { CONTENT_WIDTH, columnGutter } from '../layout/content-column';

export interface CardGridLayout {
  columns: number;
  gap: number;
  gutter?: number;
  /** Absent with one column: the card then takes the width it is given. */
  itemWidth?: number;
}

interface GridOptions {
  gap?: number;
  maxColumns?: number;
  minColumnWidth?: number;
}

/** The space between cards. */
export const CARD_GAP = 14;

export function gridColumns(width: number, minColumnWidth = 320, maxColumns = 3): number {
  return width <= 0 ? 1 : clampColumns(width / minColumnWidth, maxColumns);
}

/** As many columns as fit into the whole width. */
export function contentGrid(
  width: number,
  { gap = CARD_GAP, maxColumns = 3, minColumnWidth = 300 }: GridOptions = {},
): CardGridLayout {
  const columns = clampColumns((width + gap) / (minColumnWidth + gap), maxColumns);
  if (columns === 1) return { columns, gap };
  return { columns, gap, itemWidth: Math.floor((width - gap * (columns - 1)) / columns) };
}

/** As many columns as fit between the gutters of a centred column. */
export function cardGridLayout(
  width: number,
  { maxWidth = CONTENT_WIDTH.wide, ...grid }: GridOptions & { maxWidth?: number } = {},
): CardGridLayout {
  const gutter = columnGutter(width, maxWidth);
  return { ...contentGrid(Math.max(0, width - 2 * gutter), grid), gutter };
}

export function chunkRows<Item>(items: readonly Item[], rowSize: number): Item[][] {
  const size = Math.max(1, rowSize);
  return Array.from({ length: Math.ceil(items.length / size) }, (_, row) =>
    items.slice(row * size, (row + 1) * size),
  );
}

function clampColumns(count: number, maxColumns: number): number {
  return Math.min(Math.max(1, Math.floor(count)), maxColumns);
}
