import { JLPT_LEVEL_LONG_LABELS, JLPT_LEVELS, type JlptLevel } from '@wendle/common';
import { memo } from 'react';
import { ScrollView, View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Badge } from '@/components/shared/status/badge';
import { RetryRow } from '@/components/shared/status/retry-row';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { spacing } from '@/components/shared/theme/theme-tokens';
import { useI18n, useT } from '@/i18n';
import { type LearnLevelCard, progressShare } from './hub-figures';
import { LevelProgressBar } from './level-progress-bar';

interface LearnLevelsProps {
  signedIn: boolean;
  levels: readonly LearnLevelCard[] | null;
  loading: boolean;
  onRetry: () => void;
  onLearn: (level: JlptLevel) => void;
}

const cardClass = 'rounded-card border bg-elevated px-3.5 py-3 active:opacity-70 dark:bg-elevated-dark';
const lineClass = 'border-line dark:border-line-dark';

/** The word lists of the levels, side by side from one edge of the screen to the other. */
export const LearnLevels = memo(function LearnLevels({
  signedIn,
  levels,
  loading,
  onRetry,
  onLearn,
}: LearnLevelsProps) {
  const texts = useT().vocabulary.hub.learn;
  if (signedIn && !loading && !levels)
    return (
      <View className="px-5">
        <RetryRow texts={texts} onRetry={onRetry} />
      </View>
    );
  return (
    <ScrollView
      // Begins anew for another user.
      key={String(signedIn)}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 10, paddingHorizontal: spacing.page }}
    >
      {signedIn
        ? (levels?.map((card) => <LevelCard key={card.level} card={card} onLearn={onLearn} />) ?? (
            <LevelsSkeleton label={texts.loading} />
          ))
        : JLPT_LEVELS.map((level) => <SignedOutLevelCard key={level} level={level} onLearn={onLearn} />)}
    </ScrollView>
  );
});

function LevelCard({ card, onLearn }: { card: LearnLevelCard; onLearn: (level: JlptLevel) => void }) {
  const { messages, localeTag } = useI18n();
  const texts = messages.vocabulary.hub.learn;
  const { level, totalCount, learnedCount, masteredCount, current, complete } = card;
  const label = JLPT_LEVEL_LONG_LABELS[level];
  const grouped = (count: number) => count.toLocaleString(localeTag);
  const mastered = texts.mastered(grouped(masteredCount), grouped(totalCount));
  return (
    <Pressable
      role="button"
      aria-label={texts.startLabel(label)}
      accessibilityHint={mastered}
      onPress={() => onLearn(level)}
      className={cn(
        'min-h-28 min-w-[152px] justify-between gap-3',
        cardClass,
        current ? 'border-brand/60 dark:border-brand-mode-dark/60' : lineClass,
      )}
    >
      <View>
        <View className="flex-row flex-wrap items-center justify-between gap-x-2">
          <Text className="font-bold text-[16px] text-ink leading-[23px] dark:text-ink-dark">{label}</Text>
          {!complete && (
            <View className="flex-row items-center gap-0.5">
              <Text className="font-semibold text-[12px] text-brand-dark dark:text-brand-light">
                {texts.start}
              </Text>
              <AppIcon name="arrow-forward" size={12} color="brandDark" />
            </View>
          )}
        </View>
        <Text className="text-[12px] text-muted leading-[18px] dark:text-muted-dark">
          {texts.words(grouped(totalCount))}
        </Text>
        {current && <Badge label={texts.current} tone="brand" className="mt-1.5 self-start" />}
        {complete && (
          <View className="mt-1.5 flex-row items-center gap-1">
            <AppIcon name="checkmark" size={14} color="success" />
            <Text className="font-semibold text-[12px] text-success dark:text-success-mode-dark">
              {texts.complete}
            </Text>
          </View>
        )}
      </View>
      <View className="gap-1.5">
        <LevelProgressBar
          learned={progressShare(learnedCount, totalCount)}
          mastered={progressShare(masteredCount, totalCount)}
        />
        <Text numberOfLines={1} className="text-[11px] text-muted dark:text-muted-dark">
          {mastered}
        </Text>
      </View>
    </Pressable>
  );
}

function SignedOutLevelCard({ level, onLearn }: { level: JlptLevel; onLearn: (level: JlptLevel) => void }) {
  const texts = useT().vocabulary.hub.learn;
  const label = JLPT_LEVEL_LONG_LABELS[level];
  return (
    <Pressable
      role="button"
      aria-label={texts.startLabel(label)}
      accessibilityHint={texts.signedOutDetail}
      onPress={() => onLearn(level)}
      className={cn('min-h-[92px] w-[120px] justify-center gap-1', cardClass, lineClass)}
    >
      <Text className="font-bold text-[16px] text-ink leading-[23px] dark:text-ink-dark">{label}</Text>
      <Text className="text-[12px] text-muted leading-[17px] dark:text-muted-dark">
        {texts.signedOutDetail}
      </Text>
    </Pressable>
  );
}

const LevelsSkeleton = ({ label }: { label: string }) => (
  <SkeletonGroup label={label} className="flex-row gap-2.5">
    {[0, 1, 2].map((place) => (
      <View key={place} className={cn('min-h-28 w-[152px] justify-between', cardClass, lineClass)}>
        <Skeleton width="60%" height={17} />
        <Skeleton width="45%" height={11} />
        <Skeleton width="100%" height={6} />
        <Skeleton width="70%" height={10} />
      </View>
    ))}
  </SkeletonGroup>
);
