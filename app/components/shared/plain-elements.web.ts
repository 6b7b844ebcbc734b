import { StyleSheet, type TextProps, type ViewProps } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

export const PlainView = ({ style, ...rest }: ViewProps) =>
  createElement('div', { ...rest, style: [styles.view, style] });

/** A text within a text continues its line and its type. */
export const PlainText = ({ style, ...rest }: TextProps) =>
  createElement('span', { ...rest, style: [keepsBlanks, style] });

const keepsBlanks = { $$css: true, text: 'whitespace-pre-wrap' };

const styles = StyleSheet.create({
  view: {
    boxSizing: 'border-box',
    display: 'flex',
    flexDirection: 'column',
    flexShrink: 0,
    minWidth: 0,
    position: 'relative',
  },
});
