/*
 * Makes a text work as a button in the browser, for the keyboard as well as for clicks.
 */
import type { KeyboardEvent } from 'react';
import { Text } from './text';
import type { TextButtonProps } from './text-button';

/** The toolkit's texts hear clicks, but no keys. */
export function TextButton({ label, onPress, ...rest }: TextButtonProps) {
  const keys = {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      // Without this, the space bar would also scroll the page.
      event.preventDefault();
      onPress();
    },
  };
  // The key handler comes last, so nothing in rest can replace it.
  return <Text aria-label={label} onPress={onPress} {...rest} {...keys} />;
}
