/*
 * Draws a pressable card for a blog post, either upright with a wide cover or as a row with a
 * small one. `BlogCard` owns the press, the frame and the spoken label, then hands the post to one
 * of two content layouts. Both read their texts from `useI18n` themselves and share the helpers
 * that pick the category and decide whether a read count can be shown. Facts that are missing are
 * left out instead of shown empty.
 */
import { getBlogCategoryLabel } from '@wendle/common';
import type { BlogPostSummary } from '@wendle/common/contract';
import { memo } from 'react';
import { View } from 'react-native';
import { useI18n } from '@/i18n';
import { formatContentDate, formatCount } from '@/lib/content-format';
import { PressableScale } from '../press/pressable-scale';
import { Badge } from '../status/badge';
import { IconText } from '../text/icon-text';
import { Text } from '../text/text';
import { cardShadow } from '../theme/card-shadow';
import { cn } from '../theme/cn';
import { BlogCover } from './blog-cover';

const COVER_WIDTH = 960;
/**
 * Equal to `LARGEST_THUMBNAIL` in `blog-cover.tsx`, which asks for a blurred preview only above
 * that width. Raised to 241, the small covers would get one too.
 */
const COMPACT_COVER_WIDTH = 240;

interface BlogCardProps {
  post: BlogPostSummary;
  /** A row with a small cover. */
  compact?: boolean;
  /** As high as the highest card of its row. */
  fill?: boolean;
  /**
   * Gets the post back, so a list can pass one stable function to its cards and `memo` can skip
   * those whose props are unchanged.
   */
  onPress: (post: BlogPostSummary) => void;
}

export const BlogCard = memo(function BlogCard({
  post,
  compact = false,
  fill = false,
  onPress,
}: BlogCardProps) {
  const { card } = useI18n().messages.blog;
  return (
    <PressableScale
      role="button"
      aria-label={card.label(post.title, categoryOf(post), post.readingTimeMinutes)}
      fill={fill}
      onPress={() => onPress(post)}
      className={cn(
        'w-full rounded-card border border-line/60 bg-elevated p-1.5 dark:border-line-dark/60 dark:bg-elevated-dark',
        compact && 'flex-row items-center gap-3',
      )}
      surfaceStyle={cardShadow}
    >
      {compact ? <CompactContent post={post} /> : <FullContent post={post} fill={fill} />}
    </PressableScale>
  );
});

/**
 * With `fill`, the text area takes the height left under the cover and `mt-auto` pushes the badges
 * and facts to its bottom edge, so they line up across a row of equally high cards.
 */
function FullContent({ post, fill }: { post: BlogPostSummary; fill: boolean }) {
  const { messages, localeTag } = useI18n();
  const { title, description, draft, publishedAt, readingTimeMinutes, readCount } = post;
  const category = categoryOf(post);
  // An empty result leaves out the icon along with the date.
  const published = formatContentDate(publishedAt, localeTag);
  return (
    <>
      <View className="aspect-video w-full overflow-hidden rounded-[14px]">
        <BlogCover post={post} width={COVER_WIDTH} />
      </View>
      <View className={cn('px-2 pt-3 pb-2', fill && 'flex-1')}>
        <Text
          numberOfLines={2}
          className="font-bold text-[18px] text-ink leading-[24px] tracking-[-0.3px] dark:text-ink-dark"
        >
          {title}
        </Text>
        {description !== '' && (
          <Text numberOfLines={2} className="mt-1 text-[14px] text-muted leading-[20px] dark:text-muted-dark">
            {description}
          </Text>
        )}
        <View
          className={cn(
            'flex-row flex-wrap items-center justify-between gap-x-3 gap-y-2 pt-3',
            fill && 'mt-auto',
          )}
        >
          <View className="shrink flex-row flex-wrap gap-1.5">
            {draft && <Badge label={messages.blog.post.draft} tone="warning" />}
            {category !== null && <Badge label={category} className="bg-surface dark:bg-surface-dark" />}
          </View>
          <View aria-hidden className="flex-row items-center gap-2.5">
            {published !== '' && <IconText icon="calendar-outline" text={published} />}
            <IconText icon="time-outline" text={messages.blog.card.minutes(readingTimeMinutes)} />
            {isCount(readCount) && <IconText icon="eye-outline" text={formatCount(readCount, localeTag)} />}
          </View>
        </View>
      </View>
    </>
  );
}

function CompactContent({ post }: { post: BlogPostSummary }) {
  const { messages, localeTag } = useI18n();
  const { title, readingTimeMinutes, readCount } = post;
  // Holds `null` for no category and `false` for no count; `filter(Boolean)` drops both before the
  // join, so no separator is left dangling. A post without either shows the minutes alone.
  const details = [
    categoryOf(post),
    messages.blog.card.minutes(readingTimeMinutes),
    isCount(readCount) && messages.blog.post.views(formatCount(readCount, localeTag)),
  ];
  return (
    <>
      <View className="aspect-4/3 w-24 overflow-hidden rounded-[14px]">
        <BlogCover post={post} width={COMPACT_COVER_WIDTH} />
      </View>
      <View className="min-w-0 flex-1 pr-2">
        <Text numberOfLines={2} className="font-bold text-[15px] text-ink leading-[20px] dark:text-ink-dark">
          {title}
        </Text>
        <Text numberOfLines={1} className="mt-1 text-[12px] text-muted dark:text-muted-dark">
          {details.filter(Boolean).join(' · ')}
        </Text>
      </View>
    </>
  );
}

/**
 * Zero passes and is shown as a count, while `undefined`, `NaN` and infinite values fail. A plain
 * truthiness test would hide a count of 0.
 */
const isCount = (count: number | undefined): count is number => Number.isFinite(count);

/**
 * Only the first category counts, and its label follows the post's own locale, not `localeTag`. An
 * empty list leaves `first` undefined and gives `null`.
 */
function categoryOf({ categories: [first], locale }: BlogPostSummary): string | null {
  return first ? getBlogCategoryLabel(first, locale) : null;
}
