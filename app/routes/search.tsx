import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/search/search-screen').then((code) => code.SearchScreen),
);
