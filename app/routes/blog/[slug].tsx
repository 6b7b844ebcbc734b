/*
 * The dynamic import lets the blog post's code load apart from this route.
 */
import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/blog/post/blog-post-screen').then((code) => code.BlogPostScreen),
);
