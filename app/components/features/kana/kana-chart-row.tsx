import { memo } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { EmptyCell, KanaCell } from './kana-cell';
import { CELL_GAP, type KanaChartItem, ROW_HEAD_WIDTH } from './kana-chart-rows';

interface KanaChartRowProps {
  row: KanaChartItem;
  cellSize: number;
  onOpen: (kana: string) => void;
}

export const KanaChartRow = memo(function KanaChartRow({ row, cellSize, onOpen }: KanaChartRowProps) {
  const { sections, rowLabel } = useT().kanaChart;
  switch (row.kind) {
    case 'section':
      return (
        <View className="mb-3">
          <Text role="heading" className="font-bold text-[18px] text-ink dark:text-ink-dark">
            {sections[row.section]}
          </Text>
          <Text className="mt-1 text-[13px] text-muted leading-[20px] dark:text-muted-dark">
            {sections[`${row.section}Description`]}
          </Text>
        </View>
      );
    case 'header':
      return (
        <View aria-hidden className="mb-1.5 flex-row" style={{ gap: CELL_GAP }}>
          <View style={{ width: ROW_HEAD_WIDTH }} />
          {row.columns.map((column) => (
            <Text
              key={column}
              className="text-center font-semibold text-[11px] text-subtle uppercase dark:text-subtle-dark"
              style={{ width: cellSize }}
            >
              {column}
            </Text>
          ))}
        </View>
      );
    default:
      return (
        <View
          className="flex-row items-center"
          style={{ gap: CELL_GAP, marginBottom: row.last ? 32 : CELL_GAP }}
        >
          {row.kind === 'grid' && (
            <Text
              lang="ja"
              className="text-center text-[11px] text-muted dark:text-muted-dark"
              style={{ width: ROW_HEAD_WIDTH }}
            >
              {rowLabel(row.head)}
            </Text>
          )}
          {row.cells.map((item, index) =>
            item ? (
              <KanaCell key={item.kana} item={item} size={cellSize} onPress={onOpen} />
            ) : (
              <EmptyCell key={index} size={cellSize} />
            ),
          )}
        </View>
      );
  }
});
