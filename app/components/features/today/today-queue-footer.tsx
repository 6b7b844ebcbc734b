import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';
import { BlogCard } from '@/components/shared/blog-card/blog-card';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { ArticleCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { Text } from '@/components/shared/text/text';
import { useT } from '@/i18n';
import { blogPostKey } from '../blog/blog-post-memory';
import { fetchBlogListPage } from '../blog/fetch-blog';
import { openBlogPost } from '../blog/open-blog-post';
import { useBlogLocale } from '../blog/use-blog-locale';
import { TodayHeading } from './today-heading';
import type { TodayQueueState } from './use-today-queue';
import { CardRows } from './wide/card-rows';

const POSTS_SHOWN = 3;
const POSTS_STALE_MS = 600_000;

/** Below the last article of a finished day: more of them, or posts where there are none. */
export function TodayQueueFooter({ queue }: { queue: TodayQueueState }) {
  const texts = useT().today.queue;
  if (!queue.exhausted) {
    return queue.loadingMore ? (
      <View className="pt-3">
        <ArticleCardSkeleton />
      </View>
    ) : null;
  }
  const hasUnread = queue.items.some(({ progress }) => !progress.read);
  return (
    <View className="gap-3.5 pt-5">
      {!hasUnread && (
        <Text className="text-[13px] text-muted leading-[19px] dark:text-muted-dark">
          {queue.items.length > 0 ? texts.exhausted : texts.empty}
        </Text>
      )}
      <LatestPosts title={hasUnread ? texts.blogTitle : undefined} />
    </View>
  );
}

function LatestPosts({ title }: { title?: string }) {
  const locale = useBlogLocale();
  const { width, onLayout } = useContainerWidth();
  const { data } = useQuery({
    queryKey: ['today-blog-fallback', locale],
    queryFn: ({ signal }) => fetchBlogListPage(1, { locale }, signal),
    staleTime: POSTS_STALE_MS,
  });
  const posts = data?.items.slice(0, POSTS_SHOWN) ?? [];
  return (
    <View onLayout={onLayout} className="gap-3">
      {title && posts.length > 0 && <TodayHeading>{title}</TodayHeading>}
      <CardRows
        items={posts}
        keyOf={blogPostKey}
        width={width}
        render={(post) => <BlogCard fill post={post} onPress={openBlogPost} />}
      />
    </View>
  );
}
