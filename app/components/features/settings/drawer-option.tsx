import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppIcon } from '@/components/shared/icon/app-icon';
import { GroupedList } from '@/components/shared/list/grouped-list';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface DrawerOptionProps {
  children: string;
  selected?: boolean;
  onPress: () => void;
}

export const DrawerOptionGroup = ({ label, children }: { label: string; children: ReactNode }) => (
  <View role="radiogroup" aria-label={label}>
    <GroupedList>{children}</GroupedList>
  </View>
);

export function DrawerOption({ children, selected = false, onPress }: DrawerOptionProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      aria-label={children}
      onPress={onPress}
      className="min-h-[52px] flex-row items-center gap-3 px-4 py-2.5 -outline-offset-2 active:opacity-70"
    >
      <Text
        className={cn(
          'flex-1 font-semibold text-[15px]',
          selected ? 'text-brand-dark dark:text-brand-light' : 'text-ink dark:text-ink-dark',
        )}
      >
        {children}
      </Text>
      {selected && <AppIcon name="checkmark-circle" size={20} color="brand" />}
    </Pressable>
  );
}
