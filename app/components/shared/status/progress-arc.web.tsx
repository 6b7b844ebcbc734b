/*
 * Draws part of a circle as one dash and animates its offset with the Web Animations API. The
 * markup already holds the final offset, so the arc stays right once the animation ends or when
 * motion is reduced.
 */
import { useLayoutEffect, useRef } from 'react';
import { EASE_OUT_CUBIC } from '@/platform/ease-curves';
import { isMotionReduced } from '@/platform/reduced-motion';
import type { ProgressArcProps } from './progress-arc';

const growth = { duration: 700, easing: `cubic-bezier(${EASE_OUT_CUBIC.join()})` };

/** The browser itself lets it grow. */
export function ProgressArc({ reached, ...circle }: ProgressArcProps) {
  const arc = useRef<SVGCircleElement>(null);
  const shown = useRef(0);
  const length = 2 * Math.PI * circle.r;

  useLayoutEffect(() => {
    // From 0 to 0.25 with a radius of 10, the length is about 62.8 and the offset goes from 62.8
    // to 47.1. If only the radius changes, both keyframes are equal and nothing moves.
    const strokeDashoffset = [shown.current, reached].map((share) => length * (1 - share));
    shown.current = reached;
    if (!isMotionReduced()) arc.current?.animate({ strokeDashoffset }, growth);
  }, [reached, length]);

  return (
    <circle
      ref={arc}
      {...circle}
      strokeLinecap="round"
      strokeDasharray={`${length} ${length}`}
      strokeDashoffset={length * (1 - reached)}
      transform={`rotate(-90 ${circle.cx} ${circle.cy})`}
    />
  );
}
