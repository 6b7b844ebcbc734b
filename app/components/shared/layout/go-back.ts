import { router } from 'expo-router';

/** A screen opened by a link may have nothing behind it. */
export function goBack(): void {
  if (router.canGoBack()) router.back();
  else router.dismissTo('/');
}
