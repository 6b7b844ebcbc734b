/*
 * Wraps each child in a view that carries the divider, so that rows needn't know their place in
 * the card.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { SurfaceCard } from '../card/surface-card';
import { cn } from '../theme/cn';

/** A hairline above every row but the first. */
export const ROW_DIVIDER_CLASS = 'border-t border-line dark:border-line-dark';

/** A card of rows. */
export function GroupedList({ className, children }: { className?: string; children?: ReactNode }) {
  // `toArray` drops null and false children, so a row left out by a condition leaves no stray
  // line.
  return (
    <SurfaceCard className={cn('overflow-hidden', className)}>
      {Children.toArray(children).map((child, index) => (
        <View
          key={isValidElement(child) ? child.key : index}
          className={index > 0 ? ROW_DIVIDER_CLASS : undefined}
        >
          {child}
        </View>
      ))}
    </SurfaceCard>
  );
}
