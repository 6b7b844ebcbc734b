/*
 * Draws the small button that resets the filters. What a reset does is up to the caller's
 * `onPress`; when there is nothing to reset, `disabled` blocks the press and greys icon and text.
 */
import { AppIcon } from '@/components/shared/icon/app-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

export function FilterResetButton({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  // `reset` is the visible text, `resetLabel` the one for screen readers.
  const { reset, resetLabel } = useT().articles.filters;
  return (
    <Pressable
      role="button"
      aria-label={resetLabel}
      aria-disabled={disabled}
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      className="min-h-8 flex-row items-center gap-1.5 active:opacity-70"
    >
      <AppIcon name="i-solar-restart-line-duotone" size={16} color={disabled ? 'subtle' : 'brandDark'} />
      <Text
        className={cn(
          'font-semibold text-[13px]',
          disabled ? 'text-subtle dark:text-subtle-dark' : 'text-brand-dark dark:text-brand-light',
        )}
      >
        {reset}
      </Text>
    </Pressable>
  );
}
