import { lazyScreen } from '@/components/navigation/lazy-screen';

export default lazyScreen(() =>
  import('@/components/features/settings/settings-screen').then((code) => code.SettingsScreen),
);
