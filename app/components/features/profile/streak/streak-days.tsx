/*
 * Draws a row of days, each as a short weekday name above a dot that tells whether the day was
 * read, is today and still open, or was missed. The days come ready-made from the caller and keep
 * the order they are given in. The date serves as the React key, so no date may occur twice.
 */
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useI18n } from '@/i18n';
import { formatWeekday } from '@/lib/local-date';
import type { StreakDay } from './streak-goal-view';

export function StreakDays({ days }: { days: readonly StreakDay[] }) {
  const { messages, localeTag } = useI18n();
  const { dayRead, dayToday, dayMissed } = messages.profile.streak;
  return (
    <View className="flex-row justify-between px-4 pb-4">
      {days.map(({ date, checkedIn, isToday }) => {
        // checkedIn is tested first, so a day that is today and already read gets dayRead; today
        // without a check-in gets dayToday and isn't called missed.
        const label = checkedIn ? dayRead : isToday ? dayToday : dayMissed;
        return (
          <View
            key={date}
            accessible
            role="img"
            aria-label={label(formatWeekday(date, localeTag, 'long'))}
            className="items-center gap-1.5"
          >
            <Text
              className={cn(
                'text-[12px]',
                isToday ? 'font-bold text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
              )}
            >
              {formatWeekday(date, localeTag)}
            </Text>
            <View
              className={cn('size-6 items-center justify-center rounded-full', dotClass(checkedIn, isToday))}
            >
              {checkedIn && <AppIcon name="flame" size={12} color="onBrand" />}
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Uses the same order as the label: filled once read, a dashed ring for today while it is open, a
 * plain ring for the rest.
 */
function dotClass(checkedIn: boolean, isToday: boolean): string {
  if (checkedIn) return 'bg-brand dark:bg-brand-mode-dark';
  return isToday
    ? 'border-[1.5px] border-brand border-dashed dark:border-brand-mode-dark'
    : 'border border-line-strong dark:border-line-strong-dark';
}
