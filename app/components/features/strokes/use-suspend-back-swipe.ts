import { useNavigation } from 'expo-router';
import { useEffect } from 'react';

/** A finger that writes towards the right must not lead back. */
export function useSuspendBackSwipe(): void {
  const navigation = useNavigation();
  useEffect(() => {
    const allow = (enabled: boolean) => {
      try {
        navigation.setOptions({ gestureEnabled: enabled, fullScreenGestureEnabled: enabled });
      } catch {
        // The screen may have gone before its drawing does.
      }
    };
    allow(false);
    return () => allow(true);
  }, [navigation]);
}
