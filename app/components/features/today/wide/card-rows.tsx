import type { ReactElement } from 'react';
import { View } from 'react-native';
import { useCardGrid } from '@/components/shared/list/card-grid';
import { CARD_GAP, contentGrid } from '@/components/shared/list/card-grid-layout';

interface CardRowsProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  render: (item: Item, index: number) => ReactElement;
  width: number;
}

/** Cards in one column or two. */
export function CardRows<Item>({ items, keyOf, render, width }: CardRowsProps<Item>) {
  const { rows, renderRow, rowKey } = useCardGrid({
    items,
    keyOf,
    renderCard: render,
    width,
    fixedLayout: contentGrid(width, { maxColumns: 2, minColumnWidth: 260 }),
  });
  return (
    <View style={{ gap: CARD_GAP }}>
      {rows.map((row) => (
        <View key={rowKey(row)}>{renderRow(row)}</View>
      ))}
    </View>
  );
}
