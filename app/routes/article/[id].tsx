export { ArticleReaderScreen as default } from '@/components/features/reader/article-reader-screen';
