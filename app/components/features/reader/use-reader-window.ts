import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useWebLayout } from '@/components/shared/layout/web-columns';
import type { WebLayoutMetrics } from '@/components/shared/layout/web-layout';
import { windowClassForWidth } from '@/components/shared/layout/window-class';
import { type ReaderArea, readerArea } from './reader-area';

/** The reader's room in the window, which it has to itself. */
export function useReaderWindow(): { area: ReaderArea; layout: WebLayoutMetrics } {
  const { width } = useWindowDimensions();
  const layout = useWebLayout({ withNav: false });
  const { twoColumns, gutter } = layout;
  const area = useMemo(
    () => readerArea(width, windowClassForWidth(width) !== 'compact', { twoColumns, gutter }),
    [width, twoColumns, gutter],
  );
  return { area, layout };
}
