import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { usePageWidth } from '@/platform/page-width';

/** The measured width of a container: hand the handler to its `onLayout`. */
export function useContainerWidth(fallbackWidth?: number) {
  const pageWidth = usePageWidth();
  const [measuredWidth, setMeasuredWidth] = useState<number>();
  const onLayout = useCallback((event: LayoutChangeEvent) => {
    const width = Math.round(event.nativeEvent.layout.width);
    // A page that is hidden for a while has no width, and keeps its layout.
    if (width > 0) setMeasuredWidth(width);
  }, []);
  return { width: measuredWidth ?? fallbackWidth ?? pageWidth, onLayout };
}
