/*
 * Draws one row of the profile navigation, an icon with a label, which serves either as a tab or
 * as a plain button. Which of the two is decided by whether selected is given at all.
 */
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

interface NavItemProps {
  icon: AppIconName;
  label: string;
  /** Left out for what opens something of its own. */
  selected?: boolean;
  /**
   * Runs on every press, also when the item is already selected.
   */
  onPress: () => void;
}

/**
 * false and undefined look alike but differ in role: false is a tab that isn't chosen, undefined a
 * button without a selected state.
 */
export function NavItem({ icon, label, selected, onPress }: NavItemProps) {
  return (
    <Pressable
      role={selected === undefined ? 'button' : 'tab'}
      aria-selected={selected}
      onPress={onPress}
      className={cn(
        'h-11 flex-row items-center gap-3 rounded-control px-3.5 active:opacity-70',
        selected && 'bg-elevated dark:bg-surface-dark',
      )}
    >
      <AppIcon name={icon} size={18} color={selected ? 'ink' : 'muted'} />
      <Text
        numberOfLines={1}
        className={cn(
          'shrink text-[15px]',
          selected ? 'font-bold text-ink dark:text-ink-dark' : 'font-medium text-muted dark:text-muted-dark',
        )}
      >
        {label}
      </Text>
    </Pressable>
  );
}
