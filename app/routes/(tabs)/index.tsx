export { ArticleLibraryScreen as default } from '@/components/features/library/article-library-screen';
