/*
 * Multiplies the font size and line height of a text by the font scale, within the limits that the
 * text sets.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { useResolveClassNames } from 'uniwind';
import { useFontScale } from './font-scale.web';
import type { ScalableText } from './text-scaling';

export const ownTextScale = (fontScale: number): number => fontScale;

export function useTextScaling(text: ScalableText): TextStyle | undefined {
  const fontScale = useFontScale();
  // A maximum of 0 or none sets no limit: at a font scale of 2, a maximum of 1.5 gives 1.5, and 0
  // gives 2.
  const scale =
    text.allowFontScaling === false ? 1 : Math.min(fontScale, text.maxFontSizeMultiplier || fontScale);
  const classStyle = useResolveClassNames(scale === 1 ? '' : (text.className ?? ''));
  if (scale === 1) return undefined;
  // The text's own style comes last and wins over its classes.
  const { fontSize, lineHeight } = { ...classStyle, ...StyleSheet.flatten(text.style) };
  return { ...scaled('fontSize', fontSize, scale), ...scaled('lineHeight', lineHeight, scale) };
}

/** Classes give their measures as texts such as "15px". */
function scaled(property: 'fontSize' | 'lineHeight', value: unknown, scale: number): TextStyle {
  // "15px" at a scale of 2 gives 30; a missing value gives NaN and is left out.
  const points = Number.parseFloat(String(value));
  return Number.isNaN(points) ? {} : { [property]: points * scale };
}
