/*
 * Sets a titled block off from what stands above it by a top border, and gives its title the
 * heading role for screen readers.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';

export function LookupSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View className="gap-3 border-line border-t pt-4 dark:border-line-dark">
      <Text role="heading" className="font-bold text-[12px] text-muted dark:text-muted-dark">
        {title}
      </Text>
      {children}
    </View>
  );
}
