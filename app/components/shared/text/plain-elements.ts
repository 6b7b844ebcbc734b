import type { ComponentType } from 'react';
import { Text, type TextProps, View, type ViewProps } from 'react-native';

export type PlainViewProps = Pick<ViewProps, 'style' | 'children'>;
export type PlainTextProps = Pick<TextProps, 'style' | 'children'>;

/** For texts that draw hundreds of elements at once: in a browser these are bare, which costs a fraction. */
export const PlainView: ComponentType<PlainViewProps> = View;
export const PlainText: ComponentType<PlainTextProps> = Text;
