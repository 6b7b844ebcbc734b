/*
 * The achievements screen's code is imported only when `lazyScreen` calls this function.
 */
import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/achievements/achievements-screen').then((code) => code.AchievementsScreen),
);
