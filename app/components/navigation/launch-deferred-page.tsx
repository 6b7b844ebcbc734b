import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLaunchDeferred } from '@/state/use-launch-deferred';

/** Waits with its content until somebody goes there or the launch is over, and then keeps it. */
export function LaunchDeferredPage({ active, children }: { active: boolean; children: ReactNode }) {
  return useLaunchDeferred(active) ? children : <View className="flex-1 bg-app dark:bg-app-dark" />;
}
