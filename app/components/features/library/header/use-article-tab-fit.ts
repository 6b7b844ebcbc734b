import { useCallback, useState } from 'react';
import { useFontScale } from '@/platform/font-scale';
import {
  fitArticleTabs,
  REGULAR_TAB_FIT,
  sum,
  TAB_FIT,
  type TabFitResult,
  type TabWidths,
} from './fit-article-tabs';

/** Tab labels follow the user's font scale only up to here. */
export const MAX_TAB_FONT_SCALE = 1.2;

/** Labels to be drawn out of sight at a smaller size: letters don't shrink quite as their size does. */
export interface TabProbe {
  tag: string;
  labels: readonly string[];
  fontSize: number;
}

export interface ArticleTabFit {
  layout: TabFitResult;
  /** Whether the layout is known to fit. */
  settled: boolean;
  probe: TabProbe | null;
  /** Whether what stands in for wide pieces must be measured, too. */
  needsNarrow: boolean;
  /** Whether the metrics' width is known, which only one of the pages shows. */
  knowsMetrics: boolean;
  onMeasure: (key: string, width: number) => void;
}

type Widths = Readonly<Record<string, number | undefined>>;

/** Chooses the roomiest layout of the tabs from what they, or `ArticleHeaderMeasurer`, report. */
export function useArticleTabFit(labels: readonly string[], shortLabels: readonly string[]): ArticleTabFit {
  const textScale = Math.min(MAX_TAB_FONT_SCALE, Math.max(1, useFontScale()));
  const [widths, setWidths] = useState<Widths>({});
  const [widthFactor, setWidthFactor] = useState(1);
  const onMeasure = useCallback((key: string, width: number) => {
    setWidths((current) => (current[key] === width ? current : { ...current, [key]: width }));
  }, []);

  const open = {
    layout: REGULAR_TAB_FIT,
    settled: false,
    probe: null,
    needsNarrow: false,
    knowsMetrics: widths.trailing !== undefined,
    onMeasure,
  };
  const wide = readWidePieces(widths, labels.length);
  if (!wide) return open;
  const roomy = fitArticleTabs({ ...wide, textScale, widthFactor });
  if (!roomy.compact) return { ...open, layout: roomy, settled: true };

  const measured = readTabWidths(widths, wide);
  if (!measured) return { ...open, needsNarrow: true };
  const layout = fitArticleTabs({ ...measured, textScale, widthFactor });
  if (!layout.fits || layout.fontSize === TAB_FIT.fontSize)
    return { ...open, layout, settled: true, needsNarrow: true };

  const probe: TabProbe = {
    tag: `${layout.fontSize}-${layout.short ? 'short' : 'full'}`,
    labels: layout.short ? shortLabels : labels,
    fontSize: layout.fontSize,
  };
  const probeWidths = readAll(widths, `probe:${probe.tag}`, labels.length);
  const fullWidth = sum(layout.short ? measured.shortLabels : measured.labels);
  const factor = probeWidths && (sum(probeWidths) * TAB_FIT.fontSize) / (fullWidth * probe.fontSize);
  if (factor && factor > widthFactor) setWidthFactor(factor);
  return {
    ...open,
    layout,
    settled: factor !== null && factor <= widthFactor,
    probe,
    needsNarrow: true,
  };
}

/** As if nothing narrower could stand in for what was measured. */
function readWidePieces(widths: Widths, count: number): TabWidths | null {
  const labels = readAll(widths, 'label', count);
  const { available, trailing } = widths;
  if (!labels || available === undefined || trailing === undefined) return null;
  return { available, labels, shortLabels: labels, trailing, compactTrailing: trailing };
}

function readTabWidths(widths: Widths, wide: TabWidths): TabWidths | null {
  const shortLabels = readAll(widths, 'short', wide.labels.length);
  const { compactTrailing } = widths;
  return shortLabels && compactTrailing !== undefined ? { ...wide, shortLabels, compactTrailing } : null;
}

function readAll(widths: Widths, name: string, count: number): number[] | null {
  const found = Array.from({ length: count }, (_, index) => widths[`${name}:${index}`]);
  return found.every((width) => width !== undefined) ? found : null;
}
