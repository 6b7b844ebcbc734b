/*
 * Draws a titled section of up to four compact post cards, and for an empty list nothing, not even
 * the title.
 */
import type { BlogPostSummary } from '@wendle/common/contract';
import { View } from 'react-native';
import { BlogCard } from '@/components/shared/blog-card/blog-card';
import { SectionTitle } from './section-title';

const BLOG_POST_LIST_LIMIT = 4;

interface BlogPostListProps {
  title: string;
  /**
   * The first ones are shown in the given order. Slugs must differ, since they are the keys of the
   * cards.
   */
  posts: readonly BlogPostSummary[];
  onOpenPost: (post: BlogPostSummary) => void;
}

export function BlogPostList({ title, posts, onOpenPost }: BlogPostListProps) {
  if (posts.length === 0) return null;
  return (
    <View>
      <SectionTitle>{title}</SectionTitle>
      <View className="mt-3 gap-2.5">
        {posts.slice(0, BLOG_POST_LIST_LIMIT).map((post) => (
          <BlogCard key={post.slug} post={post} compact onPress={onOpenPost} />
        ))}
      </View>
    </View>
  );
}
