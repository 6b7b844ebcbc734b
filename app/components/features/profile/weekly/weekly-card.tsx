/*
 * Shows the learner's figures either for the current week or since the beginning, with a heading,
 * a toggle between the two and a footnote. The chosen range is the card's only state; data,
 * loading and failure come from the caller. body picks the content and footer the matching note,
 * both from the same sign-in state, data and range. A guest sees zeros and no toggle.
 */
import type { WeeklyLearning } from '@wendle/common/contract';
import { memo, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SegmentedControl } from '@/components/shared/button/segmented-control';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { Pressable } from '@/components/shared/press/pressable';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { useI18n, useT } from '@/i18n';
import { formatCalendarDate } from '@/lib/local-date';
import { WeekColumn } from './week-column';
import { WEEKLY_METRICS } from './weekly-view';

interface WeeklyCardProps {
  data: WeeklyLearning | null;
  loading: boolean;
  failed: boolean;
  signedIn: boolean;
  localDate: string;
  onRetry: () => void;
}

type WeeklyRange = 'week' | 'all';

/** What the learner has read and learned this week, or since the beginning. */
export const WeeklyCard = memo(function WeeklyCard({
  data,
  loading,
  failed,
  signedIn,
  localDate,
  onRetry,
}: WeeklyCardProps) {
  const { messages, localeTag } = useI18n();
  const texts = messages.profile.weekly;
  const [range, setRange] = useState<WeeklyRange>('week');
  // Keyed by the names in WEEKLY_METRICS, so each column can look up its label by its metric.
  const labels = { articlesRead: texts.articles, wordsLearned: texts.words, minutes: texts.minutes };
  // Both ranges share this row. draw is handed straight to map, so the element it returns must
  // carry its own key.
  const columns = (draw: (metric: (typeof WEEKLY_METRICS)[number]) => ReactNode) => (
    <View className="flex-row gap-4">{WEEKLY_METRICS.map(draw)}</View>
  );

  const body = () => {
    // For a guest the value is 0 whatever data holds, because signedIn is checked again before
    // allTime is read.
    if (!signedIn || (data && range === 'all')) {
      return columns((metric) => (
        <AllTimeColumn key={metric} label={labels[metric]} value={(signedIn && data?.allTime[metric]) || 0} />
      ));
    }
    // Comes before the failure check, so figures already loaded stay visible when a later request
    // fails.
    if (data) {
      return columns((metric) => (
        <WeekColumn key={metric} data={data} metric={metric} label={labels[metric]} localDate={localDate} />
      ));
    }
    // Reached only with no data at all; the whole area is then one button that tries again.
    if (failed) {
      return (
        <Pressable role="button" onPress={onRetry} className="items-center gap-1 py-4 active:opacity-70">
          <Text className="text-[14px] text-ink dark:text-ink-dark">{texts.loadFailed}</Text>
          <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">
            {texts.retry}
          </Text>
        </Pressable>
      );
    }
    // With neither data, failure nor loading this is false, which React renders as nothing.
    return loading && <WeeklySkeleton />;
  };

  const footer = () => {
    if (!signedIn) return texts.signedOut;
    // Also covers the time before data has arrived, so allTime can be read below without a check.
    if (!data || range === 'week') return texts.estimated;
    const { since, activeDays } = data.allTime;
    // Without a since date this is falsy and the filter drops it, leaving the active days alone
    // with no separator in front.
    const start = since && texts.since(formatCalendarDate(since, localeTag, localDate));
    return [start, texts.activeDays(activeDays)].filter(Boolean).join(' · ');
  };

  return (
    <View>
      <View className="mb-2 min-h-11 flex-row flex-wrap items-center justify-between gap-x-3 gap-y-1">
        <Text role="heading" className="shrink font-bold text-[17px] text-ink dark:text-ink-dark">
          {range === 'all' ? texts.allTitle : texts.title}
        </Text>
        {signedIn && (
          <View className="max-w-full shrink-0">
            <RangeToggle value={range} onChange={setRange} />
          </View>
        )}
      </View>
      <SurfaceCard>
        <View className="p-4">{body()}</View>
        <View className="border-line border-t px-4 py-2.5 dark:border-line-dark">
          <Text className="text-[12px] text-muted dark:text-muted-dark">{footer()}</Text>
        </View>
      </SurfaceCard>
    </View>
  );
});

/**
 * Controlled by WeeklyCard, which hides it from guests.
 */
function RangeToggle({ value, onChange }: { value: WeeklyRange; onChange: (range: WeeklyRange) => void }) {
  const { rangeWeek, rangeAll } = useT().profile.weekly;
  return (
    <SegmentedControl
      fit="content"
      options={[
        { value: 'week', label: rangeWeek },
        { value: 'all', label: rangeAll },
      ]}
      value={value}
      onChange={onChange}
    />
  );
}

/**
 * The counterpart of WeekColumn without bars or comparison. Label and value are spoken together as
 * one element.
 */
function AllTimeColumn({ label, value }: { label: string; value: number }) {
  return (
    <View accessible role="group" aria-label={`${label}: ${value}`} className="min-w-0 flex-1 gap-1">
      <Text numberOfLines={1} className="text-[12px] text-muted dark:text-muted-dark">
        {label}
      </Text>
      <Text className="font-bold text-[26px] text-ink dark:text-ink-dark">{String(value)}</Text>
    </View>
  );
}

/**
 * Maps over the same metrics as the real columns, so the number of placeholders follows them. The
 * 36-point block is as tall as the bar area.
 */
function WeeklySkeleton() {
  return (
    <SkeletonGroup className="flex-row gap-4">
      {WEEKLY_METRICS.map((metric) => (
        <View key={metric} className="flex-1 gap-2">
          <Skeleton width="60%" height={11} />
          <Skeleton width="40%" height={24} />
          <Skeleton width="100%" height={36} />
        </View>
      ))}
    </SkeletonGroup>
  );
}
