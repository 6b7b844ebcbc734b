import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

const MEDIUM_WEIGHTS = ['500', '600', '700', '800', '900', 'bold'];
const MEDIUM_CLASS = /(^|\s)font-(medium|semibold|bold|extrabold|black)(?=\s|$)/;
const FAMILY_CLASS = /(^|\s)font-(sans|serif|mono|\[\D)/;

/** What the choice of a font family needs to know of a text's style, from its classes and its style property. */
export function readFontStyle(className: string | undefined, style: StyleProp<TextStyle>) {
  const { fontFamily, fontWeight } = StyleSheet.flatten(style) ?? {};
  return {
    namesFamily: Boolean(fontFamily) || FAMILY_CLASS.test(className ?? ''),
    medium: fontWeight ? MEDIUM_WEIGHTS.includes(String(fontWeight)) : MEDIUM_CLASS.test(className ?? ''),
  };
}
