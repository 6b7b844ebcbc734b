import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/review/review-screen').then((code) => code.ReviewScreen),
);
