import { type RefObject, useCallback, useEffect, useRef } from 'react';
import { measureFocusedInput, type ScrollHost } from '@/platform/focused-input';
import { onKeyboardChange } from '@/platform/keyboard';
import { focusedInputScrollTarget } from './keyboard-geometry';

/** What a scroll view last told of itself, in points. */
export interface ScrollMeasures {
  offset: number;
  viewportHeight: number;
  contentHeight?: number;
}

/** Scrolls to the focused input when the keyboard shows, and whenever the returned function is called. */
export function useFocusedInputScroll(
  { view, content }: ScrollHost,
  margin?: number,
): { measures: RefObject<ScrollMeasures>; showFocusedInput: (animated: boolean) => void } {
  const measures = useRef<ScrollMeasures>({ offset: 0, viewportHeight: 0 });

  const showFocusedInput = useCallback(
    (animated: boolean) =>
      measureFocusedInput({ view, content }, (input) => {
        const target = focusedInputScrollTarget({ ...measures.current, ...input, margin });
        if (target === null) return;
        // Before the scroll event tells it, since another call may come first.
        measures.current.offset = target;
        view.current?.scrollTo({ y: target, animated });
      }),
    [view, content, margin],
  );

  useEffect(
    () =>
      onKeyboardChange((frame) => {
        if (frame) showFocusedInput(true);
      }),
    [showFocusedInput],
  );

  return { measures, showFocusedInput };
}
