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
  onMeasure: (key: string, width: number) => void;
}

type Widths = Readonly<Record<string, number | undefined>>;

/** Chooses the roomiest layout of the tabs from what `ArticleHeaderMeasurer` reports. */
export function useArticleTabFit(labels: readonly string[], shortLabels: readonly string[]): ArticleTabFit {
  const textScale = Math.min(MAX_TAB_FONT_SCALE, Math.max(1, useFontScale()));
  const [widths, setWidths] = useState<Widths>({});
  const [widthFactor, setWidthFactor] = useState(1);
  const onMeasure = useCallback((key: string, width: number) => {
    setWidths((current) => (current[key] === width ? current : { ...current, [key]: width }));
  }, []);

  const measured = readTabWidths(widths, labels.length);
  if (!measured) return { layout: REGULAR_TAB_FIT, settled: false, probe: null, onMeasure };

  const layout = fitArticleTabs({ ...measured, textScale, widthFactor });
  if (!layout.fits || layout.fontSize === TAB_FIT.fontSize)
    return { layout, settled: true, probe: null, onMeasure };

  const probe: TabProbe = {
    tag: `${layout.fontSize}-${layout.short ? 'short' : 'full'}`,
    labels: layout.short ? shortLabels : labels,
    fontSize: layout.fontSize,
  };
  const probeWidths = readAll(widths, `probe:${probe.tag}`, labels.length);
  const fullWidth = sum(layout.short ? measured.shortLabels : measured.labels);
  const factor = probeWidths && (sum(probeWidths) * TAB_FIT.fontSize) / (fullWidth * probe.fontSize);
  if (factor && factor > widthFactor) setWidthFactor(factor);
  return { layout, settled: factor !== null && factor <= widthFactor, probe, onMeasure };
}

function readTabWidths(widths: Widths, count: number): TabWidths | null {
  const labels = readAll(widths, 'label', count);
  const shortLabels = readAll(widths, 'short', count);
  const { available, trailing, compactTrailing } = widths;
  if (!labels || !shortLabels) return null;
  if (available === undefined || trailing === undefined || compactTrailing === undefined) return null;
  return { available, labels, shortLabels, trailing, compactTrailing };
}

function readAll(widths: Widths, name: string, count: number): number[] | null {
  const found = Array.from({ length: count }, (_, index) => widths[`${name}:${index}`]);
  return found.every((width) => width !== undefined) ? found : null;
}
