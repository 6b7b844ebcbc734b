import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/search/dictionary-search-screen').then((code) => code.DictionarySearchScreen),
);
