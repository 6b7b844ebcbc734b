import { RadioList, RadioRow } from '@/components/shared/list/radio-row';

interface DrawerOptionProps {
  children: string;
  selected?: boolean;
  onPress: () => void;
}

export const DrawerOptionGroup = RadioList;

export const DrawerOption = ({ children, selected = false, onPress }: DrawerOptionProps) => (
  <RadioRow label={children} selected={selected} onPress={onPress} />
);
