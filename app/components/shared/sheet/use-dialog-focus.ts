import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Android moves the focus into a new window by itself. */
export function useDialogFocus(
  _dialog: RefObject<View | null>,
  _visible: boolean,
  _actions?: RefObject<View | null>,
): void {}
