import { createContext, type ReactNode, useContext } from 'react';
import { CONTENT_WIDTH, headerLeadingPadding } from '@/components/shared/layout/content-column';
import { DOCK_HEIGHT } from '@/components/shared/layout/dock-height';
import { WEB_LAYOUT } from '@/components/shared/layout/web-layout';
import { spacing } from '@/components/shared/theme/theme';
import { usePageWidth } from '@/platform/page-width';
import { useSafeAreaInsets } from '@/platform/safe-area';

/** How much room the reader has, in points. */
export interface ReaderArea {
  readonly width: number;
  /** Width of the text column, its padding included. */
  readonly column: number;
  readonly wide: boolean;
  /** A side rail stands beside the text. */
  readonly twoColumns: boolean;
  /** On each side of a wide reader. */
  readonly gutter: number;
}

export const READER_GUTTER = spacing.reader;
/** Below the status bar. */
export const TOP_BAR_HEIGHT = 52;
/** How far the sheet of text reaches over the cover. */
export const COVER_OVERLAP = 28;

const COVER_RATIO = 0.65;
/** Of the cover, between the top bar and the sheet. */
const MIN_VISIBLE_COVER = 80;

const ReaderAreaContext = createContext<ReaderArea | null>(null);

export function readerArea(
  width: number,
  wide: boolean,
  { twoColumns = false, gutter = WEB_LAYOUT.gutter } = {},
): ReaderArea {
  const column = Math.min(width, CONTENT_WIDTH.reading + 2 * READER_GUTTER);
  return { width, column, wide, twoColumns: wide && twoColumns, gutter };
}

export function ReaderAreaProvider({ area, children }: { area: ReaderArea; children: ReactNode }) {
  return <ReaderAreaContext value={area}>{children}</ReaderAreaContext>;
}

export function useReaderArea(): ReaderArea {
  const width = usePageWidth();
  return useContext(ReaderAreaContext) ?? readerArea(width, false);
}

/** Between the dock and what stands above it. */
export const GAP_ABOVE_DOCK = 36;

/** Kept free below the text, for the dock. */
export const dockSpace = (bottomInset: number): number =>
  DOCK_HEIGHT + Math.max(bottomInset, 10) + 4 + GAP_ABOVE_DOCK;

export function useCoverHeight(given?: ReaderArea): number {
  const provided = useReaderArea();
  const { top } = useSafeAreaInsets();
  return coverHeight(given ?? provided, top);
}

export function coverHeight({ width, wide }: ReaderArea, topInset: number): number {
  const barBottom = topInset + TOP_BAR_HEIGHT;
  if (wide) return barBottom;
  return Math.max(Math.round(width * COVER_RATIO), barBottom + MIN_VISIBLE_COVER + COVER_OVERLAP);
}

/** On each side of a wide reader's card; two columns keep their gutter themselves. */
export const cardMargin = ({ twoColumns, gutter }: ReaderArea): number => (twoColumns ? 0 : gutter);

/** Clears the system's window controls where they lie over the bar's first button. */
export const readerBarLeadingStyle = (controlsInset: number) =>
  controlsInset > 0 ? { paddingLeft: headerLeadingPadding(READER_GUTTER, controlsInset) } : undefined;
