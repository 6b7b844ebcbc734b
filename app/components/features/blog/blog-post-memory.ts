import type { BlogPostSummary } from '@wendle/common/contract';

export const BLOG_POST_MEMORY_LIMIT = 30;

/** By slug, the newest last. */
const posts = new Map<string, BlogPostSummary>();

export const blogPostKey = ({ slug }: BlogPostSummary): string => slug;

/** What a list shows of a post, for the post's screen to begin with. */
export function rememberBlogPost(post: BlogPostSummary): void {
  posts.delete(post.slug);
  posts.set(post.slug, post);
  const [oldest] = posts.keys();
  if (posts.size > BLOG_POST_MEMORY_LIMIT && oldest !== undefined) posts.delete(oldest);
}

export const knownBlogPost = (slug: string): BlogPostSummary | null => posts.get(slug) ?? null;

export function updateKnownReadCount(slug: string, readCount: number): void {
  const post = posts.get(slug);
  if (post) posts.set(slug, { ...post, readCount });
}
