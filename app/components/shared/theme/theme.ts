import { useSyncExternalStore } from 'react';
import { useColorScheme } from '@/platform/appearance';
import { darkColors, lightColors, type ThemeColors, type ThemeName } from './theme-tokens';

export { darkColors, lightColors, radii, spacing, type ThemeColors, type ThemeName } from './theme-tokens';

let activeTheme: ThemeName = 'light';
const listeners = new Set<() => void>();

/** The active palette, decided anew at each read: read it while drawing and keep no copy. */
export const colors: ThemeColors = new Proxy(lightColors, {
  get: (_, token) => Reflect.get(getThemeColors(activeTheme), token),
});

export { colors as appearanceColors };

export function getThemeColors(scheme: string | null | undefined): ThemeColors {
  return scheme === 'dark' ? darkColors : lightColors;
}

export function setActiveTheme(theme: ThemeName) {
  activeTheme = theme;
}

export function notifyThemeChange() {
  for (const listener of [...listeners]) listener();
}

/** For memoised components that read `colors` while drawing: they redraw after a theme switch. */
export function useThemeRefresh(): ThemeName {
  return useSyncExternalStore(subscribe, readActiveTheme, readActiveTheme);
}

export function useThemeColors(): ThemeColors {
  return getThemeColors(useColorScheme());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function readActiveTheme() {
  return activeTheme;
}
