/*
 * Draws links to the posts before and after the current one. BlogAdjacentPosts renders a row for
 * each neighbour that exists, and AdjacentRow mirrors its layout for the next post. A press hands
 * the whole summary to onOpenPost, which leaves navigation to the caller.
 */
import type { BlogPage, BlogPostSummary } from '@wendle/common/contract';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface BlogAdjacentPostsProps {
  navigation: Pick<BlogPage['navigation'], 'previous' | 'next'>;
  onOpenPost: (post: BlogPostSummary) => void;
}

export function BlogAdjacentPosts({ navigation: { previous, next }, onOpenPost }: BlogAdjacentPostsProps) {
  // Without neighbours there is no box at all, so the parent's gap adds no blank space.
  if (!previous && !next) return null;
  return (
    <View className="gap-2.5">
      {previous && <AdjacentRow direction="previous" post={previous} onOpenPost={onOpenPost} />}
      {next && <AdjacentRow direction="next" post={next} onOpenPost={onOpenPost} />}
    </View>
  );
}

interface AdjacentRowProps extends Pick<BlogAdjacentPostsProps, 'onOpenPost'> {
  /**
   * Also the key of the row's label in the messages.
   */
  direction: 'previous' | 'next';
  post: BlogPostSummary;
}

function AdjacentRow({ direction, post, onOpenPost }: AdjacentRowProps) {
  // The spoken name joins this label with the title, since the row is a single link.
  const label = useT().blog.post[direction];
  // The next row runs in reverse: its chevron stands at the right edge with the text aligned to
  // it, while the previous row has its chevron on the left.
  const isNext = direction === 'next';
  return (
    <Pressable
      role="link"
      aria-label={`${label}: ${post.title}`}
      onPress={() => onOpenPost(post)}
      className={cn(
        'min-h-16 items-center gap-3 rounded-control border border-line px-4 py-3 active:opacity-70 dark:border-line-dark',
        isNext ? 'flex-row-reverse' : 'flex-row',
      )}
    >
      <AppIcon name={isNext ? 'chevron-forward' : 'chevron-back'} size={18} color="subtle" />
      <View className={cn('min-w-0 flex-1', isNext && 'items-end')}>
        <Text className="text-[12px] text-subtle dark:text-subtle-dark">{label}</Text>
        <Text
          numberOfLines={2}
          className={cn(
            'mt-0.5 font-semibold text-[15px] text-ink leading-[21px] dark:text-ink-dark',
            isNext && 'text-right',
          )}
        >
          {post.title}
        </Text>
      </View>
    </Pressable>
  );
}
