import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

interface ScrollMetrics {
  viewport: number;
  content: number;
  offset: number;
}

/** Smaller changes are not worth a redraw. */
const STEPS: Readonly<ScrollMetrics> = { viewport: 2, content: 2, offset: 4 };

/** Whether more lies below what a scroll view shows. */
export function useScrollHint() {
  const [metrics, setMetrics] = useState<ScrollMetrics>({ viewport: 0, content: 0, offset: 0 });
  const note = (name: keyof ScrollMetrics, value: number) =>
    setMetrics((known) =>
      Math.abs(known[name] - value) < STEPS[name] ? known : { ...known, [name]: value },
    );
  const { viewport, content, offset } = metrics;
  return {
    hasMore: viewport > 0 && content > viewport + 16 && offset + viewport < content - 12,
    scrollProps: {
      scrollEventThrottle: 32,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => note('viewport', nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => note('content', height),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        note('offset', nativeEvent.contentOffset.y),
    },
  };
}
