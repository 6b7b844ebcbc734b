/*
 * Puts a name in small, muted type above the children it is given. className goes to the inner box
 * around the children, where cn joins it with gap-3, so it leaves the label alone.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

/** One component, or one state of it, under its name. */
export function Specimen({
  name,
  className,
  children,
}: {
  name: string;
  className?: string;
  children: ReactNode;
}) {
  return (
    <View className="gap-2 px-page py-4">
      <Text className="text-xs text-subtle dark:text-subtle-dark">{name}</Text>
      <View className={cn('gap-3', className)}>{children}</View>
    </View>
  );
}
