/*
 * Stores the summary before navigating, so that the post screen can look it up on its first
 * render.
 */
import type { BlogPostSummary } from '@wendle/common/contract';
import { router } from 'expo-router';
import { rememberBlogPost } from './blog-post-memory';

export function openBlogPost(post: BlogPostSummary): void {
  rememberBlogPost(post);
  router.push({ pathname: '/blog/[slug]', params: { slug: post.slug } });
}
