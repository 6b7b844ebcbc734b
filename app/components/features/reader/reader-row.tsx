import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ReaderCardRow } from './wide/reader-card-row';

interface ReaderRowProps {
  children: ReactNode;
  /** The widest that the text may grow, its padding included. */
  column: number;
  wide: boolean;
}

/**
 * Gives a paragraph its place across the window. Where points aren't whole pixels, a browser lets the cover shine
 * through between two pieces of the text, so that they overlap there.
 */
export function ReaderRow({ children, column, wide }: ReaderRowProps) {
  if (wide) return <ReaderCardRow>{children}</ReaderCardRow>;
  return (
    <View className="items-center bg-app web:-mt-px web:overflow-x-clip web:pt-px dark:bg-app-dark">
      <View className="w-full px-reader" style={{ maxWidth: column }}>
        {children}
      </View>
    </View>
  );
}
