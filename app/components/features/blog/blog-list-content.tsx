/*
 * Loads the blog's posts for the given filters and hands them to the paged card list, together
 * with what to show while loading, when empty, after a failure and at the end. Loading and
 * refreshing belong to useBlogList; here its state only selects the view.
 */
import type { BlogPostSummary } from '@wendle/common/contract';
import { memo, type ReactElement } from 'react';
import { BlogCard } from '@/components/shared/blog-card/blog-card';
import { useReportLaunchContent } from '@/components/shared/layout/use-report-launch-content';
import type { CardGridLayout } from '@/components/shared/list/card-grid-layout';
import { PagedCardList } from '@/components/shared/list/paged-card-list';
import { LoadFailed } from '@/components/shared/status/load-failed';
import { SkeletonGroup } from '@/components/shared/status/skeleton';
import { ArticleCardSkeleton } from '@/components/shared/status/skeleton-shapes';
import { StateView } from '@/components/shared/status/state-view';
import { useT } from '@/i18n';
import { blogPostKey } from './blog-post-memory';
import { openBlogPost } from './open-blog-post';
import { type BlogFilters, useBlogList } from './use-blog-list';

interface BlogListContentProps {
  /** Nothing is asked of the server before. */
  enabled?: boolean;
  /**
   * The memo compares props by identity, so the caller should keep this object while its content
   * is the same; a new one at each draw makes the list draw again. The same goes for header and
   * gridLayout.
   */
  filters?: BlogFilters;
  header?: ReactElement;
  gridLayout?: CardGridLayout;
}

/** The posts of the blog as a page of cards. */
export const BlogListContent = memo(function BlogListContent({
  enabled = true,
  filters,
  header,
  gridLayout,
}: BlogListContentProps) {
  const posts = useBlogList(enabled, filters);
  const { list } = useT().blog;
  // Counts as content once loading has ended, has failed or has brought posts, but not while the
  // list is disabled.
  useReportLaunchContent(enabled && (!posts.loading || posts.error || posts.items.length > 0));
  return (
    <PagedCardList
      list={posts}
      keyOf={blogPostKey}
      renderCard={renderPost}
      skeleton={<BlogListSkeleton />}
      emptyState={<BlogListEmpty failed={posts.error} onRetry={posts.refresh} />}
      endMessage={list.end}
      failedTexts={list}
      resetKey={posts.resetKey}
      header={header}
      gridLayout={gridLayout}
    />
  );
});

/**
 * Stands outside the component so that the list gets the same function at every draw.
 */
const renderPost = (post: BlogPostSummary, inGrid: boolean) => (
  <BlogCard post={post} fill={inGrid} onPress={openBlogPost} />
);

function BlogListSkeleton() {
  return (
    <SkeletonGroup label={useT().blog.list.loading} className="gap-3.5">
      <ArticleCardSkeleton />
      <ArticleCardSkeleton />
    </SkeletonGroup>
  );
}

function BlogListEmpty({ failed, onRetry }: { failed: boolean; onRetry: () => void }) {
  const { list } = useT().blog;
  // An empty list has two meanings: no post matches, or the load failed. Only the failure offers a
  // retry.
  if (!failed) return <StateView icon="document-text-outline" title={list.empty} detail={list.emptyDetail} />;
  return <LoadFailed texts={list} onRetry={onRetry} />;
}
