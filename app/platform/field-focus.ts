import type { TextInput, ViewProps } from 'react-native';

/** Puts the cursor into a field that waits for an answer. */
export const focusField = (field: TextInput | null): void => field?.focus();

/** For a view with such a field: what is pressed there leaves the focus in it, as on a phone. */
export const focusKeepingProps: ViewProps = {};
