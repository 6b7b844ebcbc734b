import { runWhenIdle } from '@/lib/run-when-idle';
import { whenLaunchSettled } from '@/state/launch-settled';

/** Brings the code of further screens once the first one stands, so that they open without a wait. */
export function bringNextScreens(): () => void {
  let cancel = () => {};
  const bringFrom = (index: number) => {
    const bring = NEXT_SCREENS[index];
    if (!bring) return;
    cancel = runWhenIdle(async () => {
      // What doesn't come now is asked for again when its screen opens.
      await bring().catch(() => {});
      bringFrom(index + 1);
    });
  };
  // Calls back at once when the shell is built anew, as Android does when the text size changes.
  const stopWaiting = whenLaunchSettled(() => bringFrom(0));
  return () => {
    stopWaiting();
    cancel();
  };
}

/** The likeliest first. */
const NEXT_SCREENS: (() => Promise<unknown>)[] = [
  () => import('@/components/features/reader/article-reader-screen'),
  () => import('@/components/features/dictionary/word-page/vocabulary-detail-screen'),
  () => import('@/components/features/search/search-screen'),
  () => import('@/components/features/blog/post/blog-post-screen'),
  () => import('@/components/features/search/dictionary-search-screen'),
  () => import('@/components/features/settings/settings-screen'),
];
