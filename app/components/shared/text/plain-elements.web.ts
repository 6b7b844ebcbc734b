/*
 * Builds bare div and span elements through react-native-web's createElement, which still resolves
 * its styles. The caller's style comes last in each list and so wins over the defaults.
 */
import { StyleSheet } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';
import type { PlainTextProps, PlainViewProps } from './plain-elements';

export const PlainView = ({ style, children }: PlainViewProps) =>
  createElement('div', { children, style: [styles.view, style] });

/** A text within a text continues its line and its type. */
export const PlainText = ({ style, children }: PlainTextProps) =>
  createElement('span', { children, style: [keepsBlanks, style] });

/**
 * The $$css mark tells react-native-web that the values are class names, not style values.
 */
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
