import { MainTabs } from './main-tabs';

/** Which tab shows is decided by the main tabs themselves, whatever the path. */
export function TabLayout() {
  return <MainTabs />;
}
