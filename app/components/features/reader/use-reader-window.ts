/*
 * Derives the reader's area from the page width, the window class and the web layout, and returns
 * it together with that layout.
 */
import { useMemo } from 'react';
import { useWindowClass } from '@/components/shared/layout/use-window-class';
import { useWebLayout } from '@/components/shared/layout/web-columns';
import { type WebLayoutMetrics, webContainerInset } from '@/components/shared/layout/web-layout';
import { usePageWidth } from '@/platform/page-width';
import { type ReaderArea, readerArea } from './reader-area';

/** The reader's room in the window, which it has to itself. */
export function useReaderWindow(): { area: ReaderArea; layout: WebLayoutMetrics } {
  const width = usePageWidth();
  const wide = useWindowClass() !== 'compact';
  const layout = useWebLayout({ withNav: false });
  const { twoColumns } = layout;
  const gutter = webContainerInset(width);
  // Depends on the single values and not on `layout`, so the area keeps its identity until one of
  // them changes.
  const area = useMemo(
    () => readerArea(width, wide, { twoColumns, gutter }),
    [width, wide, twoColumns, gutter],
  );
  return { area, layout };
}
