/*
 * Turns a flat list of items into rows of cards, so that a virtualised list can draw a grid one
 * row at a time. `useCardGrid` picks the layout, cuts the items into rows and hands back the data,
 * the keys and the row renderer. Cards and placeholders go through the same cell, so both follow
 * the layout's width.
 */
import { type ReactElement, type ReactNode, useCallback, useMemo } from 'react';
import { View } from 'react-native';
import { WINDOW_BREAKPOINTS } from '../layout/window-class';
import { CARD_GAP, type CardGridLayout, cardGridLayout, chunkRows } from './card-grid-layout';

export interface CardGridRow<Item> {
  key: string;
  items: { item: Item; index: number }[];
}

/** Cards for a virtualised list, which draws them in rows. */
export interface CardGrid<Item> {
  columns: number;
  /**
   * Null on a narrow window without a fixed layout: the caller can then draw its items as a plain
   * list.
   */
  layout: CardGridLayout | null;
  /** The identity of the list, which can't change its column count while it lives. */
  listKey: string;
  rows: CardGridRow<Item>[];
  rowKey: (row: CardGridRow<Item>) => string;
  renderRow: (row: CardGridRow<Item>) => ReactElement;
}

interface CardGridOptions<Item> {
  items: readonly Item[];
  /**
   * Must be unique among the items, since row keys are joined from it, and stable between renders,
   * or the rows are built anew.
   */
  keyOf: (item: Item) => string;
  renderCard: (item: Item, index: number) => ReactNode;
  width: number;
  minColumnWidth?: number;
  fixedLayout?: CardGridLayout;
}

export function useCardGrid<Item>({
  items,
  keyOf,
  renderCard,
  width,
  minColumnWidth,
  fixedLayout,
}: CardGridOptions<Item>): CardGrid<Item> {
  const layout =
    fixedLayout ?? (width >= WINDOW_BREAKPOINTS.medium ? cardGridLayout(width, { minColumnWidth }) : null);
  const columns = layout?.columns ?? 1;

  const rows = useMemo(() => {
    // The index in the whole list is noted before the cut: with two columns, the first card of the
    // second row still has index 2.
    const placed = items.map((item, index) => ({ item, index }));
    return chunkRows(placed, columns).map((row) => ({
      key: row.map(({ item }) => keyOf(item)).join('|'),
      items: row,
    }));
  }, [items, columns, keyOf]);

  const gap = layout?.gap ?? CARD_GAP;
  const itemWidth = layout?.itemWidth;
  const renderRow = useCallback(
    (row: CardGridRow<Item>) => (
      <View className="flex-row" style={{ gap }}>
        {row.items.map(({ item, index }) => (
          <CardCell key={keyOf(item)} width={itemWidth}>
            {renderCard(item, index)}
          </CardCell>
        ))}
      </View>
    ),
    [keyOf, renderCard, gap, itemWidth],
  );

  return { columns, layout, listKey: `grid-${columns}`, rows, rowKey, renderRow };
}

/** A row of placeholders in the grid's measures. */
export function CardGridSkeleton({ layout, skeleton }: { layout: CardGridLayout; skeleton: ReactElement }) {
  return (
    <View className="flex-row" style={{ gap: layout.gap }}>
      {Array.from({ length: layout.columns }, (_, column) => (
        <CardCell key={column} width={layout.itemWidth}>
          {skeleton}
        </CardCell>
      ))}
    </View>
  );
}

const rowKey = (row: { key: string }): string => row.key;

/** A single column has no width of its own and fills its row. */
function CardCell({ width, children }: { width: number | undefined; children: ReactNode }) {
  // A set width also keeps a lone card in the last row from stretching over the empty columns.
  return <View style={width === undefined ? { flex: 1 } : { width }}>{children}</View>;
}
