import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from '@/platform/safe-area';

/**
 * Keeps all pages clear of the cutout and the system's bars at the sides, as on a phone held sideways. Only
 * what covers the whole window, such as a drawer, looks at these insets itself.
 */
export function PageFrame({ children }: { children: ReactNode }) {
  const { left, right } = useSafeAreaInsets();
  return (
    <View className="flex-1 bg-app dark:bg-app-dark" style={{ paddingLeft: left, paddingRight: right }}>
      {children}
    </View>
  );
}
