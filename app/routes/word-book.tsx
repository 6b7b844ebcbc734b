import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/word-book/word-book-screen').then((code) => code.WordBookScreen),
);
