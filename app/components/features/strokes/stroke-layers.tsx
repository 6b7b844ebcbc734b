import { memo } from 'react';
import { G, Line, Path, Rect, Text as SvgText } from 'react-native-svg';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import type { PreparedStroke } from './prepare-strokes';
import { STROKE_BOX, strokeGridGeometry } from './stroke-grid-geometry';

export const STROKE_WIDTH = 3.4;

/** The line and the gap of the guides through the middle. */
const GUIDE_DASH = [2.5, 2.5];
const MIDDLE = STROKE_BOX / 2;

/** A frame along the round corners of the card around it, and lines through its middle. */
export const StrokeGrid = memo(function StrokeGrid({ size }: { size: number }) {
  useThemeRefresh();
  const { inset, extent, radius, strokeWidth } = strokeGridGeometry(size);
  const guide = { stroke: colors.line, strokeWidth: 0.6, strokeDasharray: GUIDE_DASH };
  const end = STROKE_BOX - inset;
  return (
    <>
      <Rect
        x={inset}
        y={inset}
        width={extent}
        height={extent}
        rx={radius}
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

/** The whole character, faintly, to be written over. */
export function StrokeOutline({ strokes }: { strokes: readonly PreparedStroke[] }) {
  useThemeRefresh();
  return <StrokePaths strokes={strokes} color={colors.line} />;
}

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
