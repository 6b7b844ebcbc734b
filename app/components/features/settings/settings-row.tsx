import type { ReactNode } from 'react';
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { ListRow } from '@/components/shared/list/list-row';
import type { PressableProps } from '@/components/shared/press/pressable';
import type { Tone } from '@/components/shared/theme/tone';

interface SettingsRowProps {
  icon: AppIconName;
  iconTone?: Tone;
  label: string;
  value?: string;
  valueLines?: number;
  /** Whether the value names a language in itself. */
  namesLanguage?: boolean;
  onPress?: PressableProps['onPress'];
  trailing?: ReactNode;
  destructive?: boolean;
}

/** On narrow phones a text that is cut off could not be read anywhere else. */
export const LABEL_LINES = 2;

export const SettingsRow = ({
  iconTone = 'brand',
  label,
  value,
  valueLines = 2,
  ...row
}: SettingsRowProps) => (
  <ListRow
    tone={iconTone}
    title={label}
    titleLines={LABEL_LINES}
    detail={value}
    detailLines={valueLines}
    {...row}
  />
);
