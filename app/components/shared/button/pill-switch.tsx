import { View } from 'react-native';
import { cn } from '../theme/cn';

/** Shows on or off. The row around it takes the press and tells the state. */
export function PillSwitch({ on, disabled = false }: { on: boolean; disabled?: boolean }) {
  return (
    <View
      className={cn(
        'h-7 w-12 flex-row items-center rounded-pill px-0.5',
        on
          ? 'justify-end bg-brand dark:bg-brand-mode-dark'
          : 'justify-start bg-line-strong dark:bg-line-strong-dark',
        disabled && 'opacity-50',
      )}
    >
      <View className="h-6 w-6 rounded-pill bg-elevated dark:bg-elevated-dark" />
    </View>
  );
}
