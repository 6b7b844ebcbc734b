import { View } from 'react-native';
import { IconButton } from '@/components/shared/button/icon-button';
import { SurfaceCard } from '@/components/shared/card/surface-card';
import { TextInput } from '@/components/shared/field/text-input';
import { AppIcon, type AppIconName } from '@/components/shared/icon/app-icon';
import { Text } from '@/components/shared/text/text';
import { cn } from '@/components/shared/theme/cn';
import { useT } from '@/i18n';

interface ToolInputCardProps {
  accessibilityLabel: string;
  /** Its least height and font size. */
  inputClassName: string;
  placeholder: string;
  value: string;
  onChangeText: (text: string) => void;
  /** The most that can be typed; `max` is what the counter tells. */
  maxLength: number;
  editable?: boolean;
  hint: string;
  hintIcon?: AppIconName;
  count: number;
  max: number;
  over?: boolean;
  onClear?: () => void;
}

/** Where Japanese is typed or pasted, with a count of it. */
export function ToolInputCard({
  accessibilityLabel,
  inputClassName,
  hint,
  hintIcon,
  count,
  max,
  over = false,
  onClear,
  ...input
}: ToolInputCardProps) {
  const { clearText } = useT().toolScreens.common;
  return (
    <SurfaceCard>
      <TextInput
        {...input}
        multiline
        lang="ja"
        accessibilityLanguage="ja-JP"
        aria-label={accessibilityLabel}
        placeholderTextColor="subtle"
        className={cn('rounded-t-card p-4 text-ink -outline-offset-2 dark:text-ink-dark', inputClassName)}
      />
      <View className="flex-row items-center gap-2 border-line border-t py-1 pr-1.5 pl-4 dark:border-line-dark">
        {hintIcon && <AppIcon name={hintIcon} size={13} color="subtle" />}
        <Text className="min-w-0 flex-1 text-[12px] text-muted dark:text-muted-dark">{hint}</Text>
        <Text
          className={cn(
            'text-[12px] tabular-nums',
            over ? 'font-bold text-danger dark:text-danger-mode-dark' : 'text-muted dark:text-muted-dark',
          )}
        >
          {count} / {max}
        </Text>
        {onClear ? (
          <IconButton variant="surface" name="close" accessibilityLabel={clearText} onPress={onClear} />
        ) : (
          <View className="size-11" />
        )}
      </View>
    </SurfaceCard>
  );
}
