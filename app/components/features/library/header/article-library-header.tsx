/*
 * Draws the tab bar of the article pages and, to its right, the metrics, the filter button or an
 * empty spacer. Widths flow in a circle: the pieces report theirs through `onMeasure`,
 * `useArticleTabFit` turns them into a layout, and that layout sets font size, gap, short labels
 * and the compact metrics. While `needsNarrow` is false the visible pieces measure themselves;
 * after that a hidden measurer does it, since the visible ones may be shrunk.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { useWindowControlsInset } from '@/components/shared/layout/window-controls';
import { spacing } from '@/components/shared/theme/theme';
import { useT } from '@/i18n';
import type { ArticlePage } from '@/lib/places/main-tab-model';
import { ARTICLE_PATH_TABS, articlePathTabIndex } from '../article-path-tabs';
import { ArticleHeaderMeasurer } from './article-header-measurer';
import { ArticleLibraryTab } from './article-library-tab';
import { type ArticleMetric, ArticleMetricPill, ArticleMetricsCompactPill } from './article-metrics';
import { SlidingTabBar } from './sliding-tab-bar';
import { useArticleTabFit } from './use-article-tab-fit';

interface ArticleLibraryHeaderProps {
  activePathTab: ArticlePage;
  activeFilterCount: number;
  streakValue: string;
  readValue: string;
  onSelectTab: (page: ArticlePage) => void;
  onOpenFilters: () => void;
  onOpenHistory: () => void;
}

/** The tabs of the article pages, and beside them what belongs to the page on screen. */
export const ArticleLibraryHeader = memo(function ArticleLibraryHeader({
  activePathTab,
  activeFilterCount,
  streakValue,
  readValue,
  onSelectTab,
  onOpenFilters,
  onOpenHistory,
}: ArticleLibraryHeaderProps) {
  const { tabs, header } = useT().articles;
  // Kept between renders, so the fit and the memoized measurer get the same arrays until the texts
  // change.
  const labels = useMemo(() => ARTICLE_PATH_TABS.map(({ label }) => tabs[label]), [tabs]);
  const shortLabels = useMemo(() => ARTICLE_PATH_TABS.map(({ shortLabel }) => tabs[shortLabel]), [tabs]);
  const metrics = useMemo<ArticleMetric[]>(
    () => [
      { icon: 'i-hugeicons-fire-03', value: streakValue, accessibilityLabel: header.streak(streakValue) },
      {
        icon: 'i-hugeicons-school-report-card',
        value: readValue,
        accessibilityLabel: header.read(readValue),
      },
    ],
    [header, streakValue, readValue],
  );
  const fit = useArticleTabFit(labels, shortLabels);
  const { layout, settled, onMeasure } = fit;
  // Drawn in full, the header's own pieces tell how wide they are.
  const measuresItself = !fit.needsNarrow;
  // On the other pages the box on the right holds something else, so its width says nothing about
  // the metrics.
  const showsMetrics = activePathTab === 'next';
  // Window controls at the leading edge push the tabs further in, on top of the page's own margin.
  const leading = spacing.page + useWindowControlsInset().leading;
  const shownLabels = layout.short ? shortLabels : labels;

  // One entry for each page, checked by the type. The blog has no action, and its empty box stands
  // in for one with a fixed height.
  const trailing = {
    next: layout.compact ? (
      <ArticleMetricsCompactPill metrics={metrics} onPress={onOpenHistory} />
    ) : (
      metrics.map((metric) => <ArticleMetricPill key={metric.icon} {...metric} onPress={onOpenHistory} />)
    ),
    path: <FilterButton count={activeFilterCount} onPress={onOpenFilters} />,
    blog: <View className="h-9" />,
  } satisfies Record<ArticlePage, unknown>;

  // The measurer is needed in two cases: when narrow pieces must be measured too, or when the
  // width of the metrics is still unknown and the page does not show them, as when the tab opens
  // on the blog. Until the fit has settled, the row is transparent but still laid out, so it can
  // report the available width.
  return (
    <View
      className="border-line border-b pt-2 dark:border-line-dark"
      style={{ paddingLeft: leading, paddingRight: spacing.page }}
    >
      {(fit.needsNarrow || (!fit.knowsMetrics && !showsMetrics)) && (
        <ArticleHeaderMeasurer
          labels={labels}
          shortLabels={shortLabels}
          metrics={metrics}
          probe={fit.probe}
          needsNarrow={fit.needsNarrow}
          onMeasure={onMeasure}
        />
      )}
      <View
        className="flex-row items-end justify-between gap-2"
        style={{ opacity: settled ? 1 : 0 }}
        onLayout={({ nativeEvent }) => onMeasure('available', nativeEvent.layout.width)}
      >
        <SlidingTabBar
          activeIndex={articlePathTabIndex(activePathTab)}
          gap={layout.gap}
          className={measuresItself ? undefined : 'min-w-0 shrink'}
          indicatorColor="ink"
        >
          {ARTICLE_PATH_TABS.map(({ page }, index) => (
            <ArticleLibraryTab
              key={page}
              value={page}
              label={shownLabels[index] ?? ''}
              accessibilityLabel={labels[index] ?? ''}
              index={index}
              active={page === activePathTab}
              last={index === ARTICLE_PATH_TABS.length - 1}
              fontSize={layout.fontSize}
              gap={layout.gap}
              onSelect={onSelectTab}
              onWidth={measuresItself ? (width) => onMeasure(`label:${index}`, width) : undefined}
            />
          ))}
        </SlidingTabBar>
        <View
          className="mb-2 flex-row gap-2"
          onLayout={({ nativeEvent }) => {
            // Without the check for the page, the width of the filter button would be stored as
            // that of the metrics.
            if (measuresItself && showsMetrics) onMeasure('trailing', nativeEvent.layout.width);
          }}
        >
          {trailing[activePathTab]}
        </View>
      </View>
    </View>
  );
});

/**
 * A count above 0 changes the button's look and puts the number into its spoken label; at 0 it is
 * a plain button.
 */
function FilterButton({ count, onPress }: { count: number; onPress: () => void }) {
  const { header } = useT().articles;
  const active = count > 0;
  return (
    <IconButton
      name="i-solar-filter-linear"
      size="compact"
      active={active}
      variant={active ? 'default' : 'surface'}
      iconColor={active ? 'brandDark' : 'ink'}
      accessibilityLabel={active ? header.filterActive(count) : header.filter}
      onPress={onPress}
    />
  );
}
