import { AppIcon, type AppIconName } from '@/components/shared/app-icon';
import { cn } from '@/components/shared/cn';
import { Pressable } from '@/components/shared/pressable';
import { Text } from '@/components/shared/text';
import { colors } from '@/components/shared/theme';

interface SideButtonProps {
  icon: AppIconName;
  label: string;
  onPress: () => void;
  className?: string;
}

export function SideButton({ icon, label, onPress, className }: SideButtonProps) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      className={cn(
        'h-11 flex-row items-center justify-center gap-2 rounded-control border border-line bg-elevated px-3 active:opacity-70 dark:border-line-dark dark:bg-elevated-dark',
        className,
      )}
    >
      <AppIcon name={icon} size={16} color={colors.ink} />
      <Text numberOfLines={1} className="text-[14px] font-medium text-ink dark:text-ink-dark">
        {label}
      </Text>
    </Pressable>
  );
}
