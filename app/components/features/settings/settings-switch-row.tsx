import { View } from 'react-native';
import { PillSwitch } from '@/components/shared/button/pill-switch';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { ToneIcon } from '@/components/shared/icon/tone-icon';
import { Pressable } from '@/components/shared/press/pressable';
import { Text } from '@/components/shared/text/text';
import type { Tone } from '@/components/shared/theme/tone';
import { LABEL_LINES } from './settings-row';

interface SettingsSwitchRowProps {
  icon: AppIconName;
  iconTone?: Tone;
  label: string;
  value?: string;
  valueLines?: number;
  checked: boolean;
  disabled?: boolean;
  onToggle: (checked: boolean) => void;
}

export function SettingsSwitchRow({
  icon,
  iconTone = 'brand',
  label,
  value,
  valueLines = 1,
  checked,
  disabled = false,
  onToggle,
}: SettingsSwitchRowProps) {
  return (
    <Pressable
      role="switch"
      aria-label={label}
      accessibilityHint={value}
      aria-checked={checked}
      aria-disabled={disabled || undefined}
      disabled={disabled}
      onPress={() => onToggle(!checked)}
      className="min-h-[60px] flex-row items-center gap-3 px-4 py-2.5 -outline-offset-2 active:opacity-70"
    >
      <ToneIcon icon={icon} tone={iconTone} />
      <View className="min-w-0 flex-1">
        <Text numberOfLines={LABEL_LINES} className="font-semibold text-[15px] text-ink dark:text-ink-dark">
          {label}
        </Text>
        {value ? (
          <Text
            numberOfLines={valueLines}
            className="mt-0.5 text-[12px] text-muted leading-[17px] dark:text-muted-dark"
          >
            {value}
          </Text>
        ) : null}
      </View>
      <PillSwitch on={checked} disabled={disabled} />
    </Pressable>
  );
}
