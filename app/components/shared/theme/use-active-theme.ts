import { useLayoutEffect, useRef } from 'react';
import { useColorScheme } from '@/platform/appearance';
import { notifyThemeChange, setActiveTheme, type ThemeName } from './theme';

/**
 * For the root of the app, which keeps the palette in step with the colour scheme: the new palette is in
 * force before anything below draws, and memoised components hear of it afterwards.
 */
export function useActiveTheme(): ThemeName {
  const scheme = useColorScheme();
  const shownScheme = useRef(scheme);
  setActiveTheme(scheme);

  useLayoutEffect(() => {
    if (shownScheme.current === scheme) return;
    shownScheme.current = scheme;
    notifyThemeChange();
  }, [scheme]);

  return scheme;
}
