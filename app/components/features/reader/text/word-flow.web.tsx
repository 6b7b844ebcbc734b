import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { WordFlowProps } from './word-flow';

/** Lines as a browser makes them for any text, which costs less than a box that wraps. */
export function WordFlow({ rowGap, onLayout, children }: WordFlowProps) {
  return (
    // Each word brings the gap above it, which the first line needs not.
    <View {...inJapanese} className="block! leading-0" style={{ marginTop: -rowGap }} onLayout={onLayout}>
      {children}
    </View>
  );
}

export const WordGroup = ({ children }: { children: ReactNode }) => (
  <span className="inline-block whitespace-nowrap align-bottom">{children}</span>
);

/** Tells the browser which forms of the characters to draw. */
const inJapanese = { lang: 'ja' };
