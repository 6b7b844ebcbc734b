/*
 * Shows one article as a large card with its cover, titles, a line of facts and a button. The card
 * and its button share one handler, which hands the whole article back to the parent, so where it
 * leads is decided there. Texts that are absent drop out of both the layout and the spoken label.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { CoverPlaceholder } from '@/components/shared/article-card/cover-placeholder';
import { ChunkyButton } from '@/components/shared/button/chunky-button';
import { CoverImage } from '@/components/shared/picture/remote-image';
import { PressableScale } from '@/components/shared/press/pressable-scale';
import { Text } from '@/components/shared/text/text';
import { cardShadow } from '@/components/shared/theme/card-shadow';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { jlptLabel } from '@/lib/articles/jlpt-label';

interface NextToReadCardProps {
  article: ArticleSummary;
  /** Stands above the title. */
  kicker?: string;
  /** Ends the line below it. */
  detail?: string;
  /**
   * Replaces the usual wording; without it the button says start, or read again once the article
   * is completed.
   */
  actionLabel?: string;
  onPress: (article: ArticleSummary) => void;
}

/**
 * Goes to CoverImage as its width and doesn't size the card. The box fills its column and takes
 * its height from the 16:9 aspect class, so a placeholder stands in the same space as a picture.
 */
const COVER_WIDTH = 1280;

/** One article, as large as a wide window allows. */
export const NextToReadCard = memo(function NextToReadCard({
  article,
  kicker,
  detail,
  actionLabel,
  onPress,
}: NextToReadCardProps) {
  const { next, card } = useT().articles;
  const { id, title, titleTranslation, coverImageUrl, readCompleted } = article;
  // Uses `??`, so the article's completed state matters only when no label is given.
  const action = actionLabel ?? (readCompleted ? next.readAgain : next.start);
  // Serves twice, as the visible line and as the end of the spoken label. With a detail the line
  // reads "meta · detail"; without one it is the meta alone, with no dangling dot.
  const meta = `${jlptLabel(article.jlptLevel)} · ${card.minutes(article.minutes)}`;
  // Wraps onPress so that it receives the article and not the press event.
  const open = () => onPress(article);
  return (
    <PressableScale
      role="button"
      aria-label={[kicker, title, titleTranslation, meta].filter(Boolean).join(', ')}
      onPress={open}
      className="rounded-card border border-line/60 bg-elevated p-1.5 dark:border-line-dark/60 dark:bg-elevated-dark"
      surfaceStyle={cardShadow}
    >
      <View className="aspect-video w-full overflow-hidden rounded-[14px]">
        {coverImageUrl ? (
          <CoverImage uri={coverImageUrl} width={COVER_WIDTH} recyclingKey={id} className="size-full" />
        ) : (
          <CoverPlaceholder title={title} />
        )}
      </View>
      <View className="flex-row flex-wrap items-center gap-x-6 gap-y-4 px-4 py-4">
        <View className="min-w-[240px] flex-1">
          {kicker && (
            <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">{kicker}</Text>
          )}
          <Text
            lang="ja"
            numberOfLines={2}
            className="mt-0.5 font-bold text-[26px] text-ink leading-[36px] dark:text-ink-dark"
          >
            {title}
          </Text>
          {titleTranslation && (
            <Text numberOfLines={1} className="text-[15px] text-muted dark:text-muted-dark">
              {titleTranslation}
            </Text>
          )}
          <Text numberOfLines={2} className="mt-1.5 text-[13px] text-subtle dark:text-subtle-dark">
            {detail ? `${meta} · ${detail}` : meta}
          </Text>
        </View>
        <ChunkyButton
          size="lg"
          icon="play-solid"
          label={action}
          accessibilityLabel={next.action(action, title)}
          onPress={open}
          className="min-w-[180px]"
        />
      </View>
    </PressableScale>
  );
});
