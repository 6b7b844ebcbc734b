/*
 * Draws a post's badges, title, description, facts and cover. BlogPostHeader takes a list summary
 * or a full post, so the loading preview and the loaded screen share it. Parts without content are
 * left out together with their spacing. PostFacts does the same for dates and views, while the
 * reading time stands in every case.
 */
import { getBlogCategoryLabel } from '@wendle/common';
import type { BlogPage, BlogPostSummary } from '@wendle/common/contract';
import { View } from 'react-native';
import { BlogCover } from '@/components/shared/blog-card/blog-cover';
import { Badge } from '@/components/shared/status/badge';
import { IconText } from '@/components/shared/text/icon-text';
import { Text } from '@/components/shared/text/text';
import { useI18n } from '@/i18n';
import { formatContentDate, formatCount } from '@/lib/content-format';

/**
 * The width asked of BlogCover; the size on screen comes from the 16:9 box around it.
 */
const COVER_WIDTH = 960;

/** All that stands above the body. A summary shows the same before the post has loaded. */
export function BlogPostHeader({ post }: { post: BlogPostSummary | BlogPage['post'] }) {
  const { messages } = useI18n();
  // Category labels follow the post's own locale, while the other labels follow the app's.
  const { title, description, draft, categories, locale, coverImage } = post;
  return (
    <View>
      {(draft || categories.length > 0) && (
        <View className="mb-3 flex-row flex-wrap gap-1.5">
          {draft && <Badge label={messages.blog.post.draft} tone="warning" size="md" />}
          {categories.map((category) => (
            <Badge
              key={category}
              label={getBlogCategoryLabel(category, locale)}
              size="md"
              className="bg-surface dark:bg-surface-dark"
            />
          ))}
        </View>
      )}
      <Text
        role="heading"
        className="font-bold text-[27px] text-ink leading-[35px] tracking-[-0.6px] dark:text-ink-dark"
      >
        {title}
      </Text>
      {description !== '' && (
        <Text className="mt-2.5 text-[16px] text-muted leading-[25px] dark:text-muted-dark">
          {description}
        </Text>
      )}
      <PostFacts post={post} />
      {coverImage && (
        <View className="mt-6 aspect-video w-full overflow-hidden rounded-card">
          <BlogCover post={post} width={COVER_WIDTH} />
        </View>
      )}
    </View>
  );
}

/**
 * updatedAt is optional here because a summary need not carry one.
 */
function PostFacts({ post }: { post: BlogPostSummary & { updatedAt?: string } }) {
  const { messages, localeTag } = useI18n();
  const text = messages.blog.post;
  const { publishedAt, updatedAt, readingTimeMinutes, readCount } = post;
  // An empty string stands for no date and hides the item below.
  const published = formatContentDate(publishedAt, localeTag);
  // The raw strings are compared: equal stamps, or two missing ones, leave out the second date,
  // while a change later on the same day still counts as an update.
  const updated = updatedAt === publishedAt ? '' : formatContentDate(updatedAt, localeTag);
  // A read count of 0 is shown; a missing, NaN or infinite one is not.
  return (
    <View className="mt-4 flex-row flex-wrap gap-x-4 gap-y-1.5">
      {published !== '' && <IconText size="md" icon="calendar-outline" text={text.published(published)} />}
      {updated !== '' && <IconText size="md" icon="calendar-outline" text={text.updated(updated)} />}
      <IconText size="md" icon="time-outline" text={text.readingTime(readingTimeMinutes)} />
      {readCount !== undefined && Number.isFinite(readCount) && (
        <IconText size="md" icon="eye-outline" text={text.views(formatCount(readCount, localeTag))} />
      )}
    </View>
  );
}
