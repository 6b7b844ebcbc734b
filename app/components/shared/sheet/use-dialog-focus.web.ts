import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/**
 * The focus starts on the dialog itself, not on its first button, and returns to where it came from. Where only one
 * answer is likely, it starts on the first of the `actions`.
 */
export function useDialogFocus(
  dialog: RefObject<View | null>,
  visible: boolean,
  actions?: RefObject<View | null>,
): void {
  const opener = useRef<Element | null>(null);
  // While drawing, since a field in the dialog may take the focus as soon as it is there.
  if (visible && !opener.current) opener.current = document.activeElement;

  useEffect(() => {
    const element: unknown = dialog.current;
    if (!visible || !(element instanceof HTMLElement)) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    const buttons: unknown = actions?.current;
    const start = (buttons instanceof HTMLElement && buttons.querySelector('button')) || element;
    const focus = () => {
      if (!element.contains(document.activeElement)) start.focus({ preventScroll: true });
    };
    focus();
    // What fades in is hidden until then, and hidden elements take no focus.
    element.addEventListener('animationstart', focus, { once: true });
    // What fades out is moved, with its focus, into a copy of the dialog.
    let lastInside: EventTarget | null = element;
    const remember = ({ target }: FocusEvent) => {
      lastInside = target;
    };
    element.addEventListener('focusin', remember);
    return () => {
      element.removeEventListener('animationstart', focus);
      element.removeEventListener('focusin', remember);
      const { current } = opener;
      opener.current = null;
      const { activeElement } = document;
      const isLost = activeElement === document.body || activeElement === lastInside;
      if (current instanceof HTMLElement && isLost) current.focus();
    };
  }, [dialog, visible, actions]);
}
