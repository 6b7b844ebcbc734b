import type { ViewStyle } from 'react-native';

/** Cuts off what stands outside a box that shows a part of its content and moves it by itself. */
export const CLIPPED: ViewStyle = { overflow: 'hidden' };
