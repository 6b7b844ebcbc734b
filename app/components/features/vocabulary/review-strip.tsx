import { memo } from 'react';
import { View } from 'react-native';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';
import { useT } from '@/i18n';
import type { ReviewCardState } from './hub-figures';

interface ReviewStripProps {
  state: ReviewCardState | null;
  nextReviewLabel: string | null;
  onStart: () => void;
}

const cardClass =
  'min-h-[68px] flex-row items-center gap-3 rounded-card border border-line bg-elevated px-4 py-3 dark:border-line-dark dark:bg-elevated-dark';

/** What is to be reviewed today. */
export const ReviewStrip = memo(function ReviewStrip({ state, nextReviewLabel, onStart }: ReviewStripProps) {
  const texts = useT().vocabulary.hub.review;
  if (state === null)
    return (
      <SkeletonGroup label={texts.loading} className={cardClass}>
        <Skeleton width={40} height={40} className="rounded-[14px]" />
        <View className="flex-1 gap-2">
          <Skeleton width="55%" />
          <Skeleton width="30%" height={11} />
        </View>
      </SkeletonGroup>
    );
  if (state.kind === 'done')
    return (
      <Standing
        icon="checkmark"
        tone="success"
        title={texts.done}
        detail={nextReviewLabel === null ? texts.emptyDetail : texts.next(nextReviewLabel)}
      />
    );
  if (state.kind === 'empty')
    return <Standing icon="review" tone="brand" title={texts.empty} detail={texts.emptyDetail} />;
  return (
    <Pressable
      role="button"
      aria-label={texts.startLabel(state.count)}
      accessibilityHint={texts.minutes(state.minutes)}
      onPress={onStart}
      className="min-h-[68px] flex-row items-center gap-3 rounded-card bg-brand-soft px-4 py-3 active:opacity-70 dark:bg-brand-soft-dark"
    >
      <ToneIcon icon="review" className="bg-elevated dark:bg-elevated-dark" />
      <Lines title={texts.due(state.count)} detail={texts.minutes(state.minutes)} />
      <View className="flex-row items-center gap-1 rounded-pill bg-brand px-3.5 py-2 dark:bg-brand-mode-dark">
        <Text className="font-bold text-[14px] text-on-brand dark:text-on-brand-dark">{texts.start}</Text>
        <AppIcon name="arrow-forward" size={15} color="onBrand" />
      </View>
    </Pressable>
  );
});

interface StandingProps {
  icon: AppIconName;
  tone: Tone;
  title: string;
  detail: string;
}

const Standing = ({ icon, tone, ...lines }: StandingProps) => (
  <View className={cardClass}>
    <ToneIcon icon={icon} tone={tone} />
    <Lines {...lines} />
  </View>
);

const Lines = ({ title, detail }: { title: string; detail: string }) => (
  <View className="min-w-0 flex-1">
    <Text className="font-bold text-[15px] text-ink leading-[22px] dark:text-ink-dark">{title}</Text>
    <Text numberOfLines={2} className="text-[12px] text-muted leading-[18px] dark:text-muted-dark">
      {detail}
    </Text>
  </View>
);
