/*
 * Sets a group of options under a small heading and draws a line below it, so that stacked groups
 * are divided; whoever builds the stack passes `last` to the final one.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface SectionProps {
  label: string;
  /** No line follows it. */
  last?: boolean;
  children: ReactNode;
}

/** One group of options under its name. */
export const Section = ({ label, last = false, children }: SectionProps) => (
  <View className={cn('gap-3 py-4', !last && 'border-line border-b dark:border-line-dark')}>
    <Text
      role="heading"
      className="font-semibold text-[11px] text-subtle uppercase tracking-[1.2px] dark:text-subtle-dark"
    >
      {label}
    </Text>
    {children}
  </View>
);
