import type { TodayTask } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { PressableScale } from '@/components/shared/press/pressable-scale';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { type Tone, toneClasses } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import { FadeInView } from '@/platform/fade-in-view';
import { taskCopy } from './today-copy';
import { isArticleTask } from './today-tasks';

interface TodayTaskCardProps {
  task: TodayTask;
  onPress: (task: TodayTask) => void;
}

const COVER_WIDTH = 240;

/** One task of the day. A done one stays open to another visit. */
export const TodayTaskCard = memo(function TodayTaskCard({ task, onPress }: TodayTaskCardProps) {
  const copy = taskCopy(task, useT().today);
  if (!copy) return null;
  const done = task.status === 'done';
  const { icon, tone } = looks[task.type];
  const cover = isArticleTask(task) && !done ? task.target.coverImageUrl : null;
  return (
    <PressableScale
      role="button"
      aria-label={copy.accessibilityLabel}
      onPress={() => onPress(task)}
      className={cn(
        'flex-row items-center gap-3 rounded-card border border-line p-4 dark:border-line-dark',
        done ? 'bg-surface dark:bg-surface-dark' : 'bg-elevated dark:bg-elevated-dark',
      )}
    >
      {done ? (
        <FadeInView>
          <ToneIcon size="lg" icon="checkmark" tone="success" />
        </FadeInView>
      ) : (
        <ToneIcon size="lg" icon={icon} tone={tone} />
      )}
      <View className="min-w-0 flex-1">
        <Text className={cn('font-semibold text-[12px]', toneClasses[done ? 'success' : tone].text)}>
          {copy.kicker}
        </Text>
        <Text
          lang={isArticleTask(task) ? 'ja' : undefined}
          numberOfLines={3}
          className={cn(
            'mt-0.5 font-bold text-[16px] leading-[23px]',
            done ? 'text-muted dark:text-muted-dark' : 'text-ink dark:text-ink-dark',
          )}
        >
          {copy.title}
        </Text>
        {copy.subtitle && (
          <Text numberOfLines={1} className="text-[13px] text-muted dark:text-muted-dark">
            {copy.subtitle}
          </Text>
        )}
        {copy.detail && (
          <Text
            numberOfLines={3}
            className="mt-0.5 text-[12px] text-muted leading-[17px] dark:text-muted-dark"
          >
            {copy.detail}
          </Text>
        )}
      </View>
      <View className="items-end gap-2">
        {cover && (
          <CoverImage
            uri={cover}
            width={COVER_WIDTH}
            blurPreview={false}
            className="size-14 rounded-[14px]"
          />
        )}
        {done ? (
          <AppIcon name="checkmark-circle" size={22} color="success" />
        ) : (
          <View className="flex-row items-center gap-0.5">
            <Text className="text-[12px] text-subtle dark:text-subtle-dark">{copy.meta}</Text>
            <AppIcon name="chevron-forward" size={14} color="subtle" />
          </View>
        )}
      </View>
    </PressableScale>
  );
});

const looks: Record<TodayTask['type'], { icon: AppIconName; tone: Tone }> = {
  set_level: { icon: 'level-test', tone: 'accent' },
  continue_reading: { icon: 'book-outline', tone: 'info' },
  review_due: { icon: 'review', tone: 'warning' },
  today_article: { icon: 'newspaper', tone: 'brand' },
  learn_new_words: { icon: 'sparkles', tone: 'success' },
};
