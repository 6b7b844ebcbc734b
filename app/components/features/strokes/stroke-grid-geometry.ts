import { STROKE_VIEWBOX_SIZE } from '@wendle/common';
import { radii } from '@/components/shared/theme/theme-tokens';

/** The side of the square in which strokes are drawn. */
export const STROKE_BOX = STROKE_VIEWBOX_SIZE;
const FRAME_WIDTH = 0.85;

/** The frame of a canvas of so many points: just inside the round corners of the card around it. */
export function strokeGridGeometry(size: number) {
  const corner = (Math.min(radii.card, size / 2) * STROKE_BOX) / size;
  const strokeWidth = Math.min(FRAME_WIDTH, 2 * corner);
  const inset = strokeWidth / 2;
  return { inset, extent: STROKE_BOX - strokeWidth, radius: corner - inset, strokeWidth };
}
