import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** The system's Back takes this key's part: what opened last closes first, and only then the screen. */
export function useEscapeKey(onPress: () => unknown, enabled: boolean): void {
  const latest = useRef(onPress);
  useEffect(() => {
    latest.current = onPress;
  });

  useEffect(() => {
    if (!enabled) return;
    const back = BackHandler.addEventListener('hardwareBackPress', () => latest.current() !== false);
    return () => back.remove();
  }, [enabled]);
}
