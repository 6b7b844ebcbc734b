/*
 * Passes `lazyScreen` a loader that resolves to the article reader's component.
 */
import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/reader/article-reader-screen').then((code) => code.ArticleReaderScreen),
);
