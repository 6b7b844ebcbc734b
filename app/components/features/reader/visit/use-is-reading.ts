import { useScreenFocused } from '@/components/shared/layout/use-screen-focused';
import { useAppActive } from '@/platform/app-state';

/** Time counts as reading while the article is on top and the app in front. */
export function useIsReading(): boolean {
  const focused = useScreenFocused();
  const appActive = useAppActive();
  return focused && appActive;
}
