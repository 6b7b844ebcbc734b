export { ArticleReaderScreen as default } from '@/components/features/coming-screens';
