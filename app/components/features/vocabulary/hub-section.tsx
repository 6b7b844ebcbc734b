import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface HubSectionProps {
  title: string;
  subtitle?: string;
  action?: { label: string; accessibilityLabel?: string; onPress: () => void };
  /** What runs from edge to edge has its own margins, and its head needs some. */
  headClassName?: string;
  className?: string;
  children: ReactNode;
}

export function HubSection({ title, subtitle, action, headClassName, className, children }: HubSectionProps) {
  return (
    <View className={cn('mb-7', className)}>
      <View className={cn('mb-3 flex-row items-end gap-3', headClassName)}>
        <View className="min-w-0 flex-1">
          <Text role="heading" className="font-bold text-[18px] text-ink dark:text-ink-dark">
            {title}
          </Text>
          {subtitle && <Text className="mt-0.5 text-[12px] text-muted dark:text-muted-dark">{subtitle}</Text>}
        </View>
        {action && <HubAction {...action} />}
      </View>
      {children}
    </View>
  );
}

export const HubAction = ({
  label,
  accessibilityLabel = label,
  onPress,
}: NonNullable<HubSectionProps['action']>) => (
  <Pressable
    role="button"
    aria-label={accessibilityLabel}
    hitSlop={8}
    onPress={onPress}
    className="active:opacity-70"
  >
    <Text className="font-semibold text-[13px] text-brand-dark dark:text-brand-light">{label}</Text>
  </Pressable>
);
