/*
 * Draws one metric of the week as a label, a sum, a small bar chart and a comparison with last
 * week. weeklyBars turns the days into heights and flags, and weeklyDelta gives the difference
 * that chooses both the wording and the colour. The whole column is a single accessible element,
 * so its label has to speak what the bars only show.
 */
import type { WeeklyLearning } from '@wendle/common/contract';
import { useMemo } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useI18n } from '@/i18n';
import { formatWeekday } from '@/lib/local-date';
import { MAX_BAR_HEIGHT, type WeeklyBar, type WeeklyMetric, weeklyBars, weeklyDelta } from './weekly-view';

interface WeekColumnProps {
  data: WeeklyLearning;
  metric: WeeklyMetric;
  label: string;
  localDate: string;
}

/** One figure of the week: its sum, its days, and how it stands against last week. */
export function WeekColumn({ data, metric, label, localDate }: WeekColumnProps) {
  const { messages, localeTag } = useI18n();
  const texts = messages.profile.weekly;
  const { days, week } = data;
  const bars = useMemo(() => weeklyBars(days, metric, localDate), [days, metric, localDate]);
  // This week's sum minus last week's: 5 against 3 gives 2 and the success colour, while zero and
  // negative differences stay muted.
  const delta = weeklyDelta(data, metric);
  const change = texts.versusLastWeek(delta);
  // Days still to come are left out, since speaking their zeros would sound like days on which
  // nothing was done.
  const spokenDays = bars
    .filter(({ future }) => !future)
    .map(({ date, value }) => texts.dayValue(formatWeekday(date, localeTag, 'long'), value))
    .join(', ');
  return (
    <View
      accessible
      role="group"
      aria-label={`${label}: ${week[metric]}. ${change}. ${spokenDays}`}
      className="min-w-0 flex-1 gap-1"
    >
      <Text numberOfLines={1} className="text-[12px] text-muted dark:text-muted-dark">
        {label}
      </Text>
      <Text className="font-bold text-[24px] text-ink dark:text-ink-dark">{String(week[metric])}</Text>
      <View className="flex-row items-end gap-[3px]" style={{ height: MAX_BAR_HEIGHT }}>
        {bars.map((bar) => (
          <View key={bar.date} className={barClass(bar)} style={{ height: bar.height }} />
        ))}
      </View>
      <Text
        numberOfLines={3}
        className={cn(
          'mt-1 text-[11px]',
          delta > 0
            ? 'font-semibold text-success dark:text-success-mode-dark'
            : 'text-muted dark:text-muted-dark',
        )}
      >
        {change}
      </Text>
    </View>
  );
}

/**
 * Today's bar keeps its full colour and earlier days with a value are dimmed to 60 percent. A day
 * without a value has the line colour, and one still to come is fainter still.
 */
const barClass = ({ value, isToday, future }: WeeklyBar) =>
  cn(
    'flex-1 rounded-[3px]',
    value > 0 ? 'bg-brand dark:bg-brand-mode-dark' : 'bg-line dark:bg-line-dark',
    value > 0 && !isToday && 'opacity-60',
    future && 'opacity-40',
  );
