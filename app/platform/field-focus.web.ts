import type { MouseEvent } from 'react';
import type { TextInput } from 'react-native';

/** Whoever moves by keyboard stays on the control that was just used. */
export function focusField(field: TextInput | null): void {
  if (!document.activeElement?.matches(':focus-visible')) field?.focus();
}

const CONTROLS = 'button, [role=button], [role=radio], [role=switch], [role=tab]';

export const focusKeepingProps: object = {
  onMouseDown(event: MouseEvent) {
    const isTyping = document.activeElement?.matches('input');
    if (isTyping && event.target instanceof Element && event.target.closest(CONTROLS)) event.preventDefault();
  },
};
