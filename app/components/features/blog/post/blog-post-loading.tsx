/*
 * Draws what stands in for a post while it loads: its real header above placeholder lines if a
 * summary is known, else an outline of the whole post. Both use the containers of the loaded post
 * with an empty side column, and TextLines for the body.
 */
import type { BlogPostSummary } from '@wendle/common/contract';
import { View } from 'react-native';
import { WebColumns, WebContainer } from '@/components/shared/layout/web-columns';
import { Skeleton, SkeletonGroup } from '@/components/shared/status/skeleton';
import { useT } from '@/i18n';
import { BlogPostHeader } from './blog-post-header';

/** The post's own header, where a list has shown the post before, above lines to come. */
export function BlogPostPreview({ post }: { post: BlogPostSummary }) {
  // The mt-7 above the lines matches the gap that BlogPostContent leaves above the body, so change
  // both together.
  return (
    <WebContainer withNav={false}>
      <WebColumns
        withNav={false}
        main={
          <>
            <BlogPostHeader post={post} />
            <SkeletonGroup label={useT().blog.post.loading} className="mt-7 gap-3">
              <TextLines count={6} />
            </SkeletonGroup>
          </>
        }
        side={null}
      />
    </WebContainer>
  );
}

export function BlogPostSkeleton() {
  // From the top: a badge, two lines of title, two of description, the cover and the body.
  return (
    <WebContainer withNav={false}>
      <WebColumns
        withNav={false}
        main={
          <SkeletonGroup label={useT().blog.post.loading} className="gap-3">
            <Skeleton width={110} height={26} round />
            <Skeleton width="92%" height={34} />
            <Skeleton width="60%" height={34} />
            <Skeleton width="96%" height={18} />
            <Skeleton width="80%" height={18} />
            <View className="my-3 aspect-video w-full">
              <Skeleton width="100%" height="100%" className="rounded-card" />
            </View>
            <TextLines count={5} />
          </SkeletonGroup>
        }
        side={null}
      />
    </WebContainer>
  );
}

const TextLines = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, line) => (
    <Skeleton key={line} height={18} width={line === count - 1 ? '62%' : '100%'} />
  ));
