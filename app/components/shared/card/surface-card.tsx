/*
 * Draws the bordered, rounded surface that cards sit on, with the caller's classes added after the
 * base ones.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cn } from '../theme/cn';

export function SurfaceCard({ className, children }: { className?: string; children?: ReactNode }) {
  return (
    <View
      className={cn(
        'rounded-card border border-line bg-elevated dark:border-line-dark dark:bg-elevated-dark',
        className,
      )}
    >
      {children}
    </View>
  );
}
