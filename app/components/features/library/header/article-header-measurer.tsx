/*
 * Lays out the header's labels and metrics invisibly and reports the width of each piece under a
 * key. The pieces sit in a 2000px wide column, so they take their natural width, inside a clipped
 * box of size zero that takes no room in the header.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { outOfReach } from '@/platform/out-of-reach';
import { type ArticleMetric, ArticleMetricPill, ArticleMetricsCompactPill } from './article-metrics';
import { ArticleTabLabel } from './article-tab-label';
import { TAB_FIT } from './fit-article-tabs';
import type { TabProbe } from './use-article-tab-fit';

interface ArticleHeaderMeasurerProps {
  labels: readonly string[];
  shortLabels: readonly string[];
  metrics: readonly ArticleMetric[];
  probe: TabProbe | null;
  /** Also draws what can stand in for pieces that are too wide. */
  needsNarrow: boolean;
  /** Told each width under the name of what was measured. */
  onMeasure: (key: string, width: number) => void;
}

/** Draws the header's pieces where nobody sees them, with room to be as wide as they like. */
export const ArticleHeaderMeasurer = memo(function ArticleHeaderMeasurer({
  labels,
  shortLabels,
  metrics,
  probe,
  needsNarrow,
  onMeasure,
}: ArticleHeaderMeasurerProps) {
  // The name is also the React key: a piece with a new name is mounted afresh and so reports its
  // width.
  const measured = (key: string, piece: ReactNode) => (
    <View
      key={key}
      className="flex-row gap-2"
      onLayout={({ nativeEvent }) => onMeasure(key, nativeEvent.layout.width)}
    >
      {piece}
    </View>
  );
  // Each label reports on its own, the first two as `label:0` and `label:1`. A probe with the tag
  // `a` would give `probe:a:0`. All are drawn as active, so every label is measured in the same
  // style.
  const measuredLabels = (name: string, texts: readonly string[], fontSize: number) =>
    texts.map((label, index) =>
      measured(`${name}:${index}`, <ArticleTabLabel label={label} fontSize={fontSize} active />),
    );
  return (
    <View
      {...outOfReach(true)}
      pointerEvents="none"
      className="absolute top-0 left-0 size-0 overflow-hidden opacity-0"
    >
      <View className="w-[2000px] items-start">
        {measuredLabels('label', labels, TAB_FIT.fontSize)}
        {needsNarrow && measuredLabels('short', shortLabels, TAB_FIT.fontSize)}
        {probe && measuredLabels(`probe:${probe.tag}`, probe.labels, probe.fontSize)}
        {measured(
          'trailing',
          metrics.map((metric) => <ArticleMetricPill key={metric.icon} {...metric} />),
        )}
        {needsNarrow && measured('compactTrailing', <ArticleMetricsCompactPill metrics={metrics} />)}
      </View>
    </View>
  );
});
