import { colors, lightColors, type ThemeColors, useThemeRefresh } from './theme';

/** The name of a colour in the palette, which then follows the theme, or a colour as it is. */
export type Color = keyof ThemeColors | (string & {});

/** For components that pass a colour on as a value: they redraw with the new one after a theme switch. */
export function useColor(color: Color): string;
export function useColor(color: Color | undefined): string | undefined;
export function useColor(color: Color | undefined): string | undefined {
  useThemeRefresh();
  return color !== undefined && isNamed(color) ? colors[color] : color;
}

const isNamed = (color: Color): color is keyof ThemeColors => Object.hasOwn(lightColors, color);
