import type { ViewStyle } from 'react-native';

/** What is merely hidden can still be scrolled, by the browser's search or a focused link, and stays askew. */
export const CLIPPED = { overflow: 'clip' } as unknown as ViewStyle;
