/*
 * Draws a small round icon button for the dock. The icon has no text beside it, so `label` is what
 * a screen reader announces, and the hit area reaches 6 beyond the circle above and below.
 */
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';

interface DockButtonProps {
  icon: AppIconName;
  label: string;
  onPress: () => void;
  disabled: boolean;
}

export function DockButton({ icon, label, onPress, disabled }: DockButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      hitSlop={{ top: 6, bottom: 6 }}
      className="size-8 items-center justify-center rounded-pill active:bg-surface dark:active:bg-surface-dark"
    >
      <AppIcon name={icon} size={18} color={disabled ? 'subtle' : 'ink'} />
    </Pressable>
  );
}
