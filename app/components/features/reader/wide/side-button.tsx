import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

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
      <AppIcon name={icon} size={16} color="ink" />
      <Text numberOfLines={1} className="text-[14px] font-medium text-ink dark:text-ink-dark">
        {label}
      </Text>
    </Pressable>
  );
}
