import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

/** True while the calling screen has the navigation's focus, and at its first draw. */
export function useScreenFocused(): boolean {
  const [focused, setFocused] = useState(true);
  useFocusEffect(
    useCallback(() => {
      setFocused(true);
      return () => setFocused(false);
    }, []),
  );
  return focused;
}
