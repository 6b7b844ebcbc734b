/*
 * Translates the settings' names for a row's tone and detail text into those of the shared switch
 * row.
 */
import type { AppIconName } from '@/components/shared/icon/app-icon';
import { SwitchRow } from '@/components/shared/list/switch-row';
import type { Tone } from '@/components/shared/theme/tone';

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

/**
 * The renamed props are taken out first; the rest pass under their own names, so those must match
 * what SwitchRow takes.
 */
export const SettingsSwitchRow = ({ iconTone, value, valueLines = 2, ...row }: SettingsSwitchRowProps) => (
  <SwitchRow tone={iconTone} detail={value} detailLines={valueLines} {...row} />
);
