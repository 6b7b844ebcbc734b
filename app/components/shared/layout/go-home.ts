import { router } from 'expo-router';

/** Back to the one main tab screen, which lies beneath everything but a direct start. */
export function goHome(): void {
  if (router.canDismiss()) router.dismissTo('/');
  else router.replace('/');
}
