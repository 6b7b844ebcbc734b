export { BlogPostScreen as default } from '@/components/features/coming-screens';
