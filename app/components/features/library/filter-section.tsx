/*
 * Puts a heading above a group of filter controls. A given `className` replaces the default top
 * margin, it is not added to it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';

export function FilterSection({
  title,
  className = 'mt-5',
  children,
}: {
  title: string;
  className?: string;
  children: ReactNode;
}) {
  return (
    <View className={className}>
      <Text role="heading" className="mb-2 font-bold text-[13px] text-ink dark:text-ink-dark">
        {title}
      </Text>
      {children}
    </View>
  );
}
