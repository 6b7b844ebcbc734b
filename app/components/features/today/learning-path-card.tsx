/*
 * Draws the large card for a single article, with decoration behind it and one button that opens
 * it. Whether the article has been read decides both the badge and the wording of the button,
 * while the rest stays the same. The component is memoised and holds no state, so it redraws when
 * its article, its handler or the texts change.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { Badge } from '@/components/shared/status/badge';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { jlptLabel } from '@/lib/articles/jlpt-label';
import { CLIPPED } from '@/platform/clipped';
import { LearningPathIllustration } from './learning-path-illustration';

interface LearningPathCardProps {
  article: ArticleSummary;
  /**
   * Receives the whole article, so a parent can pass one handler without wrapping it for each
   * card.
   */
  onPress: (article: ArticleSummary) => void;
}

/** The one article that the page is about. */
export const LearningPathCard = memo(function LearningPathCard({ article, onPress }: LearningPathCardProps) {
  const texts = useT().articles.next;
  const { title, jlptLevel, readCompleted } = article;
  // One value serves as the visible label and as part of the spoken one, which adds the title.
  // That keeps the two in step: a read article says the same "again" wording in both.
  const action = readCompleted ? texts.readAgain : texts.start;
  return (
    <View className="rounded-card bg-brand-soft p-5 dark:bg-brand-soft-dark" style={CLIPPED}>
      <View className="absolute -top-8 -right-8 size-28 rounded-full bg-elevated opacity-40 dark:bg-elevated-dark dark:opacity-30" />
      <View className="absolute -bottom-8 -left-8 size-24 rounded-full bg-elevated opacity-30 dark:bg-elevated-dark dark:opacity-20" />
      <View className="min-h-6 flex-row items-center justify-between gap-3">
        <Text className="shrink font-semibold text-[13px] text-brand-dark dark:text-brand-light">
          {texts.recommended}
        </Text>
        {readCompleted && (
          <Badge label={texts.read} tone="success" icon="checkmark-circle" className={pillClass} />
        )}
      </View>
      <LearningPathIllustration />
      <Text
        lang="ja"
        numberOfLines={2}
        className="mt-3 text-center font-bold text-[22px] text-ink leading-[31px] dark:text-ink-dark"
      >
        {title}
      </Text>
      <Text className="mt-1.5 max-w-[278px] self-center text-center text-[13px] text-muted leading-[20px] dark:text-muted-dark">
        {texts.heroDetail}
      </Text>
      <Badge
        label={jlptLabel(jlptLevel)}
        tone="brand"
        size="md"
        className={`mt-3 self-center ${pillClass}`}
      />
      <ChunkyButton
        size="lg"
        icon="play-solid"
        label={action}
        accessibilityLabel={texts.action(action, title)}
        onPress={() => onPress(article)}
        className="mt-4"
      />
    </View>
  );
});

/**
 * Shared by both badges, to set them off from the tinted card. It can stand below the component
 * because it is read only at render, when the module has finished loading.
 */
const pillClass = 'bg-elevated dark:bg-elevated-dark';
