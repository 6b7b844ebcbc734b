import { STROKE_VIEWBOX_SIZE } from '@wendle/common';
import { memo } from 'react';
import { G, Line, Path, Rect, Text as SvgText } from 'react-native-svg';
import { colors, radii, useThemeRefresh } from '@/components/shared/theme/theme';
import type { PreparedStroke } from './prepare-strokes';

export const STROKE_BOX = STROKE_VIEWBOX_SIZE;
export const STROKE_WIDTH = 3.4;

const FRAME_WIDTH = 0.85;
const MIDDLE = STROKE_BOX / 2;

/** A frame along the round corners of the card around it, and lines through its middle. */
export const StrokeGrid = memo(function StrokeGrid({ size }: { size: number }) {
  useThemeRefresh();
  const corner = (Math.min(radii.card, size / 2) * STROKE_BOX) / size;
  const strokeWidth = Math.min(FRAME_WIDTH, 2 * corner);
  const inset = strokeWidth / 2;
  const extent = STROKE_BOX - strokeWidth;
  const guide = { stroke: colors.line, strokeWidth: 0.6, strokeDasharray: [2.5, 2.5] };
  const end = STROKE_BOX - inset;
  return (
    <>
      <Rect
        x={inset}
        y={inset}
        width={extent}
        height={extent}
        rx={corner - inset}
        fill="none"
        stroke={colors.lineStrong}
        strokeWidth={strokeWidth}
      />
      <Line x1={inset} y1={MIDDLE} x2={end} y2={MIDDLE} {...guide} />
      <Line x1={MIDDLE} y1={inset} x2={MIDDLE} y2={end} {...guide} />
    </>
  );
});

interface StrokePathsProps {
  strokes: readonly PreparedStroke[];
  color: string;
}

export const StrokePaths = memo(function StrokePaths({ strokes, color }: StrokePathsProps) {
  return (
    <G fill="none" stroke={color} strokeWidth={STROKE_WIDTH} strokeLinecap="round" strokeLinejoin="round">
      {strokes.map(({ path }, index) => (
        <Path key={index} d={path} />
      ))}
    </G>
  );
});

/** The numbers of the first strokes, each on a halo that keeps it readable over the lines. */
export const StrokeNumbers = memo(function StrokeNumbers({
  strokes,
  count,
}: {
  strokes: readonly PreparedStroke[];
  count: number;
}) {
  useThemeRefresh();
  const numbers = (look: object) =>
    strokes.slice(0, count).map(({ label }, index) => (
      <SvgText key={index} x={label.x} y={label.y} fontSize={7.5} fontWeight="600" {...look}>
        {index + 1}
      </SvgText>
    ));
  const halo = { fill: colors.elevated, stroke: colors.elevated, strokeWidth: 2.2, strokeLinejoin: 'round' };
  return (
    <>
      <G>{numbers(halo)}</G>
      <G>{numbers({ fill: colors.brand })}</G>
    </>
  );
});
