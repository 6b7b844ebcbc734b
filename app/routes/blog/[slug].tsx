export { BlogPostScreen as default } from '@/components/features/blog/post/blog-post-screen';
