import type { VocabularyReviewBatchSize } from '@wendle/common';
import type { ReviewSettings } from '@wendle/common/contract';
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { useLessonLayout } from '../lesson/lesson-layout';
import { reviewModeTips } from '../lesson/review-mode-tips';
import type { AppReviewMode } from '../review-modes';
import { BatchSizeControl } from './batch-size-control';
import { ModeOptions } from './mode-options';

interface ReviewIntroProps {
  settings: ReviewSettings;
  batchSize: VocabularyReviewBatchSize;
  onBatchSizeChange: (size: VocabularyReviewBatchSize) => void;
  mode: AppReviewMode;
  onModeChange: (mode: AppReviewMode) => void;
}

/** What waits to be reviewed, and how the learner wants to go about it. */
export function ReviewIntro({
  settings,
  batchSize,
  onBatchSizeChange,
  mode,
  onModeChange,
}: ReviewIntroProps) {
  const messages = useT();
  const { intro, modes } = messages.review;
  const { gutter } = useLessonLayout();
  return (
    <ScrollView
      className="flex-1"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: gutter, paddingTop: 8, paddingBottom: 24 }}
    >
      <DueCard settings={settings} batchSize={batchSize} />
      <Section title={modes.label}>
        <ModeOptions mode={mode} onModeChange={onModeChange} />
      </Section>
      <Section title={intro.batch}>
        <BatchSizeControl value={batchSize} onChange={onBatchSizeChange} />
      </Section>
      <Section title={intro.method}>
        <GroupedList>
          {reviewModeTips(messages, mode).map(({ key, icon, tone, text }) => (
            <View key={key} className="flex-row items-center gap-3 px-4 py-3">
              <ToneIcon icon={icon} tone={tone} />
              <Text className="min-w-0 flex-1 text-[14px] text-ink leading-[20px] dark:text-ink-dark">
                {text}
              </Text>
            </View>
          ))}
        </GroupedList>
      </Section>
    </ScrollView>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View className="mt-6 gap-3">
    <Text role="heading" className="font-bold text-[16px] text-ink dark:text-ink-dark">
      {title}
    </Text>
    {children}
  </View>
);

function DueCard({ settings, batchSize }: Pick<ReviewIntroProps, 'settings' | 'batchSize'>) {
  const { intro } = useT().review;
  const { dueCount, totalCount, savedCount = totalCount } = settings;
  return (
    <View className="overflow-hidden rounded-card bg-brand-soft p-5 dark:bg-brand-soft-dark">
      <View className="-top-10 -right-8 absolute size-32 rounded-full bg-brand/8 dark:bg-brand-light/8" />
      <View className="-right-4 -bottom-14 absolute size-28 rounded-full bg-brand/6 dark:bg-brand-light/6" />
      <ToneIcon
        icon="review"
        iconSize={24}
        className="size-12 rounded-[16px] bg-elevated dark:bg-elevated-dark"
      />
      <Text className="mt-4 font-semibold text-[13px] text-brand-dark dark:text-brand-light">
        {intro.dueTitle}
      </Text>
      <View className="flex-row items-baseline gap-2">
        <Text className="font-bold text-[52px] text-ink leading-[60px] dark:text-ink-dark">{dueCount}</Text>
        <Text className="font-semibold text-[17px] text-ink dark:text-ink-dark">{intro.words(dueCount)}</Text>
      </View>
      <Text className="mt-1 text-[13px] text-muted leading-[19px] dark:text-muted-dark">
        {intro.summary(savedCount, Math.min(dueCount, batchSize))}
      </Text>
    </View>
  );
}
