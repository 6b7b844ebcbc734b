import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/dictionary/word-page/vocabulary-detail-screen').then(
    (code) => code.VocabularyDetailScreen,
  ),
);
