import type { AccessibilityState } from 'react-native';

/** An accessibility state in the form that Android and a browser both read. */
export function ariaState({ busy, checked, disabled, expanded, selected }: AccessibilityState) {
  return {
    'aria-busy': busy,
    'aria-checked': checked,
    'aria-disabled': disabled ?? undefined,
    'aria-expanded': expanded,
    'aria-selected': selected,
  };
}
