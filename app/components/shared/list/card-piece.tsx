import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cn } from '../theme/cn';

interface CardPieceProps {
  first: boolean;
  last: boolean;
  className?: string;
  children: ReactNode;
}

/** One row of a card that is too long to be drawn at once. */
export const CardPiece = ({ first, last, className, children }: CardPieceProps) => (
  <View
    className={cn(
      'overflow-hidden border-line border-x border-t bg-elevated dark:border-line-dark dark:bg-elevated-dark',
      first && 'rounded-t-card',
      last && 'rounded-b-card border-b',
      className,
    )}
  >
    {children}
  </View>
);
