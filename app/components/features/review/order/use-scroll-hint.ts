import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

interface ScrollMetrics {
  viewport: number;
  content: number;
  /** What follows the words, down to the end. */
  rest: number;
  offset: number;
}

/** Of the scroll view's content. */
export const END_PADDING = 32;

/** Smaller changes are not worth a redraw. */
const STEPS: Readonly<ScrollMetrics> = { viewport: 2, content: 2, rest: 2, offset: 4 };

/** Whether more words lie below what a scroll view shows. */
export function useScrollHint() {
  const [metrics, setMetrics] = useState<ScrollMetrics>({ viewport: 0, content: 0, rest: 0, offset: 0 });
  const note = (name: keyof ScrollMetrics, value: number) =>
    setMetrics((known) =>
      Math.abs(known[name] - value) < STEPS[name] ? known : { ...known, [name]: value },
    );
  const { viewport, content, rest, offset } = metrics;
  return {
    hasMore: viewport > 0 && offset + viewport < content - rest - 12,
    noteRest: ({ nativeEvent }: LayoutChangeEvent) => note('rest', nativeEvent.layout.height + END_PADDING),
    scrollProps: {
      scrollEventThrottle: 32,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => note('viewport', nativeEvent.layout.height),
      onContentSizeChange: (_width: number, height: number) => note('content', height),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        note('offset', nativeEvent.contentOffset.y),
    },
  };
}
