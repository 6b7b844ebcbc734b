import { useIsFocused } from 'expo-router';

/** True while the calling screen has the navigation's focus, and at its first draw. */
export const useScreenFocused = (): boolean => useIsFocused();
