import { useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import { spacing } from '@/components/shared/theme/theme-tokens';
import type { FuriganaConversion } from './use-furigana-conversion';

/** Scrolls to each new conversion, which may stand below the window, unless another text is already typed. */
export function useShownOutput(conversion: FuriganaConversion | null, source: string) {
  const scroll = useRef<ScrollView>(null);
  /** Around all that scrolls. */
  const content = useRef<View>(null);
  const output = useRef<View>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new conversion is a reason to scroll
  useEffect(() => {
    if (conversion?.text !== source || !content.current) return;
    output.current?.measureLayout(content.current, (_left, top) =>
      scroll.current?.scrollTo({ y: Math.max(0, top - spacing.compact), animated: true }),
    );
  }, [conversion]);
  return { scroll, content, output };
}
