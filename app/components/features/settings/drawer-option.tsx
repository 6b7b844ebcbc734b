/*
 * Gives the settings drawers their radio choices by handing them on to the shared list and row.
 */
import { RadioList, RadioRow } from '@/components/shared/list/radio-row';

interface DrawerOptionProps {
  children: string;
  selected?: boolean;
  namesLanguage?: boolean;
  onPress: () => void;
}

export const DrawerOptionGroup = RadioList;

/**
 * The text becomes the row's label, so children must be one plain string.
 */
export const DrawerOption = ({ children, selected = false, ...row }: DrawerOptionProps) => (
  <RadioRow label={children} selected={selected} {...row} />
);
