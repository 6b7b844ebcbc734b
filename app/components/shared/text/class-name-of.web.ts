import type { StyleProp, TextStyle } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

/**
 * The class names that the toolkit gives to registered styles. Bare elements share them, where a page draws hundreds
 * and the toolkit would work the names out for each.
 */
export const classNameOf = (style: StyleProp<TextStyle>): string =>
  createElement('span', { style }).props.className ?? '';
