import { View } from 'react-native';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';

export interface TypingToggle {
  label: string;
  on: boolean;
  onPress: () => void;
}

/** What can be turned on and off while somebody types. */
export const TypingToggles = ({ toggles }: { toggles: readonly TypingToggle[] }) => (
  <View className="mb-3 flex-row flex-wrap justify-end gap-2">
    {toggles.map(({ label, on, onPress }) => (
      <Pressable
        key={label}
        role="switch"
        aria-checked={on}
        aria-label={label}
        onPress={onPress}
        hitSlop={{ top: 6, bottom: 6 }}
        className={cn(
          'min-h-8 justify-center rounded-pill border px-3 active:opacity-70',
          on
            ? 'border-brand bg-brand-soft dark:border-brand-mode-dark dark:bg-brand-soft-dark'
            : 'border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
        )}
      >
        <Text
          maxFontSizeMultiplier={1.25}
          className={cn(
            'font-semibold text-[12px]',
            on ? 'text-brand-dark dark:text-brand-light' : 'text-muted dark:text-muted-dark',
          )}
        >
          {label}
        </Text>
      </Pressable>
    ))}
  </View>
);
