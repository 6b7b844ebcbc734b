import { useSafeAreaInsets, useWindowSize } from './safe-area';

/** What the system's insets at the sides leave of the window: the app shell keeps every page between them. */
export function usePageWidth(): number {
  const { left, right } = useSafeAreaInsets();
  return Math.max(0, useWindowSize().width - left - right);
}
