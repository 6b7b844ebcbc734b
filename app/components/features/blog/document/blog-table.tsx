/*
 * Draws a table of a post with columns that line up across its rows. The natural widths come from
 * the node, are fitted to the measured frame and go to each Row, because the rows are separate
 * flex containers that can't align with each other by themselves. The paragraphs of a cell are
 * drawn by BlogInline, in a language told by the cell to its right.
 */
import { type BlogBlock, type BlogTableRow, isKanaOnly } from '@wendle/common';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import { BlogInline } from './blog-inline';
import { cellText, fitColumnWidths, NARROWEST_COLUMN, sumOf, tableColumnWidths } from './table-column-widths';

/** A table that fills its frame, or scrolls sideways within it. */
export function BlogTable({ node }: { node: Extract<BlogBlock, { type: 'table' }> }) {
  const labels = useT().blog.document;
  // Starts from 0; the onLayout of the outer view supplies the real width, and the fitted widths
  // follow from it.
  const frame = useContainerWidth(0);
  const rows = node.content;
  const natural = useMemo(() => tableColumnWidths(node), [node]);
  const widths = fitColumnWidths(natural, frame.width);
  // Compares the natural widths and not the fitted ones: columns of 420 in a frame of 360
  // overflow. Only then does the scroll area get an indicator and a label.
  const overflows = sumOf(natural) > frame.width;
  // An empty table draws nothing, but the hooks above have run by then, as they must.
  if (rows.length === 0) return null;
  return (
    <View
      onLayout={frame.onLayout}
      className="mt-6 overflow-hidden rounded-[16px] border border-line dark:border-line-dark"
    >
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={overflows}
        aria-label={overflows ? labels.table : undefined}
        contentContainerClassName="grow"
      >
        <View role="table" className="grow">
          {rows.map((row, index) => (
            <Row key={index} row={row} widths={widths} isFirst={index === 0} />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The widths are found by column, and a cell beyond their end gets the narrowest one. For the
 * language each cell looks one column ahead: 勉強 before べんきょう is set as Japanese.
 */
function Row({ row, widths, isFirst }: { row: BlogTableRow; widths: readonly number[]; isFirst: boolean }) {
  // One plain cell is enough to make this an ordinary row without the shaded ground; its header
  // cells still look like headers.
  const isHeader = row.content.every((cell) => cell.type === 'tableHeader');
  return (
    <View
      role="row"
      className={cn(
        'flex-row',
        !isFirst && 'border-line border-t dark:border-line-dark',
        isHeader && 'bg-surface dark:bg-surface-dark',
      )}
    >
      {row.content.map((cell, column) => (
        <View key={column} style={{ width: widths[column] ?? NARROWEST_COLUMN }}>
          {/* What stands before a reading in kana is Japanese, though it may be written as in Chinese. */}
          <Cell cell={cell} lang={isKanaOnly(cellText(row, column + 1)) ? 'ja' : undefined} />
        </View>
      ))}
    </View>
  );
}

/**
 * Bold is given to BlogInline as well as to the Text, because the leaves inside take their weight
 * from the style that BlogInline hands down.
 */
function Cell({ cell, lang }: { cell: BlogTableRow['content'][number]; lang?: string }) {
  const isHeader = cell.type === 'tableHeader';
  return (
    <View role={isHeader ? 'columnheader' : 'cell'} className="gap-1 px-3.5 py-3">
      {cell.content.map((paragraph, index) => (
        <Text
          key={index}
          className={cn(
            'text-[14px] leading-[21px]',
            isHeader ? 'font-bold text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
          )}
        >
          <BlogInline nodes={paragraph.content} bold={isHeader} lang={lang} />
        </Text>
      ))}
    </View>
  );
}
