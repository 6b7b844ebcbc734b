import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';

/** The focus starts on the dialog itself, not on its first button, and returns to where it came from. */
export function useDialogFocus(dialog: RefObject<View | null>, visible: boolean): void {
  const opener = useRef<Element | null>(null);
  // While drawing, since a field in the dialog may take the focus as soon as it is there.
  if (visible && !opener.current) opener.current = document.activeElement;

  useEffect(() => {
    const element: unknown = dialog.current;
    if (!visible || !(element instanceof HTMLElement)) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    return () => {
      const { current } = opener;
      opener.current = null;
      if (current instanceof HTMLElement && document.activeElement === document.body) current.focus();
    };
  }, [dialog, visible]);
}
