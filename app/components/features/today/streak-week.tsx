/*
 * Draws one column for each day it is given, with the short weekday above a circle that shows
 * whether the learner has read.
 */
import type { TodayPlan } from '@wendle/common/contract';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useI18n } from '@/i18n';
import { formatWeekday } from '@/lib/local-date';

interface StreakWeekProps {
  week: TodayPlan['streak']['week'];
  /**
   * Compared with the date of each day as a string, so both need the same format, such as
   * '2026-03-08'.
   */
  today: string;
}

/** The days of the week, and on which of them the learner has read. */
export function StreakWeek({ week, today }: StreakWeekProps) {
  // The circle has three looks, and having read comes first: a filled circle with a flame for a
  // day with reading, a thick brand ring for today while it is still open, and a thin grey ring
  // for the rest. Today's weekday is bold in either case.
  const { messages, localeTag } = useI18n();
  const texts = messages.today.header;
  return (
    <View aria-label={texts.week} className="flex-row justify-between px-4 pt-4 pb-3.5">
      {week.map(({ date, checkedIn }) => {
        // The full name goes into the spoken label, since the short form on screen is harder to
        // understand when read aloud.
        const weekday = formatWeekday(date, localeTag, 'long');
        return (
          <View
            key={date}
            accessible
            role="img"
            aria-label={checkedIn ? texts.dayChecked(weekday) : texts.dayMissed(weekday)}
            className="items-center gap-1.5"
          >
            <Text
              className={cn(
                'text-[12px]',
                date === today ? 'font-bold text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
              )}
            >
              {formatWeekday(date, localeTag)}
            </Text>
            <View
              className={cn(
                'size-8 items-center justify-center rounded-full',
                checkedIn
                  ? 'bg-brand dark:bg-brand-mode-dark'
                  : date === today
                    ? 'border-2 border-brand dark:border-brand-mode-dark'
                    : 'border-[1.5px] border-line-strong dark:border-line-strong-dark',
              )}
            >
              {checkedIn && <AppIcon name="flame" size={15} color="onBrand" />}
            </View>
          </View>
        );
      })}
    </View>
  );
}
