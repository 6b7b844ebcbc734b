import type { KeyboardEvent } from 'react';
import { Text } from '../text/text';
import type { TextButtonProps } from './text-button';

/** The toolkit would make a box of it, beside which lines break in wrong places. */
export function TextButton({ role, label, onPress, ...rest }: TextButtonProps) {
  const button = {
    role,
    'aria-label': label,
    tabIndex: 0,
    onClick: onPress,
    onKeyDown(event: KeyboardEvent) {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
    style: { cursor: 'pointer' },
  };
  return (
    <span {...button}>
      <Text {...rest} />
    </span>
  );
}
