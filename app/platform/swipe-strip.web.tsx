/*
 * Lays pages side by side in a row and shifts the row so that the page at `index` shows. While a
 * pan is followed, `pulledTo` holds the place of the row instead; when the pan ends, it is cleared
 * and the swipe becomes a new index or a boundary, which the parent is told. The index itself
 * stays with the parent.
 */
import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { EASE_IN_OUT } from './ease-curves';
import { EasedView } from './eased-view';
import { usePageEnlarged } from './enlarged-page.web';
import { followPan, type Pan } from './follow-pan.web';
import {
  DRAG_START_DISTANCE,
  DRAG_STRAY_DISTANCE,
  resolveHorizontalSwipe,
  swipeDirection,
  TRANSITION_DURATION,
} from './horizontal-swipe';
import type { SwipeStripProps } from './swipe-strip';

/** What a page can't scroll sideways is the strip's. */
const frameStyle = { userSelect: 'none', touchAction: 'pan-y pinch-zoom' } as ViewStyle;
const enlargedStyle = { touchAction: 'auto' } as ViewStyle;

export function SwipeStrip({
  style,
  onLayout,
  stripStyle,
  index,
  pageCount,
  pageWidth,
  pageGap = 0,
  enabled = true,
  onIndexChange,
  onBoundarySwipe,
  onDragStart,
  onDragEnd,
  children,
}: SwipeStripProps) {
  const enlarged = usePageEnlarged();
  const pageStep = pageWidth + pageGap;
  const place = -index * pageStep;
  const [pulledTo, setPulledTo] = useState<number | null>(null);

  const pan: Pan = {
    decide: (x, y) => {
      // The stray check comes first, so a pan that has gone too far up or down is left even when
      // it is also far enough sideways.
      if (Math.abs(y) > DRAG_STRAY_DISTANCE) return 'leave';
      return Math.abs(x) > DRAG_START_DISTANCE ? 'follow' : undefined;
    },
    onStart: onDragStart,
    // Held between the last page and the first: with 3 pages, a step of 300 and index 1, `place`
    // is -300, and a pull of 400 stops at 0 instead of 100.
    onMove: (x) => setPulledTo(Math.min(0, Math.max(-(pageCount - 1) * pageStep, place + x))),
    onEnd: (x, y, finished) => {
      // Null also brings back the duration, so the row glides from where it was let go.
      setPulledTo(null);
      const direction = finished ? swipeDirection(x, y, pageWidth) : null;
      const outcome = direction && resolveHorizontalSwipe({ direction, index, pageCount });
      if (outcome?.type === 'select') onIndexChange(outcome.index);
      if (outcome?.type === 'boundary') onBoundarySwipe?.(outcome.direction);
      onDragEnd();
    },
  };
  const panProps = enabled && {
    onPointerDown: (event: Parameters<typeof followPan>[0]) => followPan(event, pan),
  };

  return (
    <View
      {...(panProps as object)}
      style={[frameStyle, enlarged && enlargedStyle, style]}
      onLayout={onLayout}
    >
      <EasedView
        translateX={pulledTo ?? place}
        duration={pulledTo === null ? TRANSITION_DURATION : 0}
        curve={EASE_IN_OUT}
        style={[{ flexDirection: 'row' }, stripStyle]}
      >
        {children}
      </EasedView>
    </View>
  );
}
