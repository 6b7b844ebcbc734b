/*
 * `then` picks the component, since the import itself resolves to the whole module.
 */
import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/learning/articles/learning-history-screen').then(
    (code) => code.LearningHistoryScreen,
  ),
);
