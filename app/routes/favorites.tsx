/*
 * Gives `lazyScreen` the import of the favorites screen, narrowed to its named export.
 */
import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/learning/articles/favorites-screen').then((code) => code.FavoritesScreen),
);
