import type { ReactNode } from 'react';
import { View } from 'react-native';
import { cn } from '@/components/shared/theme/cn';
import { cardMargin, useReaderArea } from '../reader-area';

interface ReaderCardRowProps {
  edge?: 'top' | 'bottom';
  children?: ReactNode;
}

/** A slice of the one long card that holds the article; the slices join without a seam. */
export function ReaderCardRow({ edge, children }: ReaderCardRowProps) {
  const area = useReaderArea();
  return (
    <View className="web:overflow-x-clip" style={{ marginHorizontal: cardMargin(area) }}>
      <View
        className={cn(
          'border-line border-x bg-elevated px-7 dark:border-line-dark dark:bg-elevated-dark',
          edge === 'top' && 'rounded-t-card border-t pt-7',
          edge === 'bottom' && 'h-7 rounded-b-card border-b',
        )}
      >
        {children}
      </View>
    </View>
  );
}
