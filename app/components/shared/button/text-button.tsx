import { Text, type TextProps } from '../text/text';

export interface TextButtonProps extends Omit<TextProps, 'role' | 'aria-label' | 'onPress'> {
  role: 'link' | 'button';
  label: string;
  onPress: () => void;
}

/** Words within a text that can be pressed. */
export const TextButton = ({ label, ...rest }: TextButtonProps) => <Text aria-label={label} {...rest} />;
