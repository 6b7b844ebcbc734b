import type { TextProps, TextStyle } from 'react-native';

export type ScalableText = Pick<
  TextProps,
  'className' | 'style' | 'allowFontScaling' | 'maxFontSizeMultiplier'
>;

/** What a text's style needs to follow the system's font scale. Android scales texts by itself. */
export const useTextScaling = (_text: ScalableText): TextStyle | undefined => undefined;

/** By how much a text's own sizes must be multiplied to follow the font scale. */
export const ownTextScale = (_fontScale: number): number => 1;
