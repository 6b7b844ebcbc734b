import type { BlogPostSummary } from '@wendle/common/contract';
import { memo, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { ArticleCard } from '@/components/shared/article-card/article-card';
import { BlogCard } from '@/components/shared/blog-card/blog-card';
import { useContainerWidth } from '@/components/shared/layout/use-container-width';
import { Pressable } from '@/components/shared/press/pressable';
import { ArticleCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';
import type { ArticleSummary } from '@/lib/articles/article-summary';
import { blogPostKey } from '../../blog/blog-post-memory';
import { openBlogPost } from '../../blog/open-blog-post';
import { useBlogList } from '../../blog/use-blog-list';
import { CardRows } from './card-rows';

interface HomeFeedProps {
  articles: readonly ArticleSummary[];
  onOpenArticle: (article: ArticleSummary) => void;
  loadingMore?: boolean;
  /** Stands below the articles. */
  footer?: ReactNode;
}

const feeds = ['articles', 'blog'] as const;

/** More to read below the next article: further ones, or posts of the blog. */
export const HomeFeed = memo(function HomeFeed({
  articles,
  onOpenArticle,
  loadingMore = false,
  footer,
}: HomeFeedProps) {
  const { tabs } = useT().articles;
  const labels = { articles: tabs.library, blog: tabs.blog };
  const [shown, setShown] = useState<(typeof feeds)[number]>('articles');
  const [blogOpened, setBlogOpened] = useState(false);
  if (shown === 'blog' && !blogOpened) setBlogOpened(true);
  const posts = useBlogList(blogOpened);
  const { width, onLayout } = useContainerWidth();

  return (
    <View className="gap-4" onLayout={onLayout}>
      <View role="tablist" className="flex-row gap-6 border-line border-b dark:border-line-dark">
        {feeds.map((feed) => (
          <FeedTab key={feed} label={labels[feed]} selected={feed === shown} onPress={() => setShown(feed)} />
        ))}
      </View>
      {shown === 'articles' && (
        <>
          <CardRows
            items={articles}
            keyOf={articleKey}
            width={width}
            render={(article) => <ArticleCard fill article={article} onPress={onOpenArticle} />}
          />
          {loadingMore && <ArticleCardSkeleton />}
          {footer}
        </>
      )}
      {shown === 'blog' &&
        (posts.loading ? (
          <ArticleCardSkeleton />
        ) : (
          <CardRows items={posts.items} keyOf={blogPostKey} width={width} render={renderPost} />
        ))}
    </View>
  );
});

function FeedTab({ label, selected, onPress }: { label: string; selected: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      onPress={onPress}
      className={cn(
        '-mb-px min-h-11 justify-center border-b-2 active:opacity-70',
        selected ? 'border-brand dark:border-brand-light' : 'border-transparent',
      )}
    >
      <Text
        className={cn(
          'font-semibold text-[16px]',
          selected ? 'text-ink dark:text-ink-dark' : 'text-muted dark:text-muted-dark',
        )}
      >
        {label}
      </Text>
    </Pressable>
  );
}

const articleKey = ({ id }: ArticleSummary): string => id;

const renderPost = (post: BlogPostSummary) => <BlogCard fill post={post} onPress={openBlogPost} />;
