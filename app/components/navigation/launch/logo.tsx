/*
 * Draws the logo as a stack of full-size vector layers, a tile and one layer per mark, so that a
 * motion can move or clip each mark by itself. The still logo stacks the same layers, tile first.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, useThemeRefresh } from '@/components/shared/theme/theme';
import { Path, Rect, Svg } from '@/platform/icon-shapes';
import { LOGO_PART_NAMES, LOGO_PARTS, LOGO_TILE_RADIUS, LOGO_VIEW_BOX, type LogoPart } from './logo-artwork';

/**
 * Every layer shares this view box, so the marks line up without offsets of their own.
 */
const layer = {
  style: StyleSheet.absoluteFill,
  width: '100%',
  height: '100%',
  viewBox: `0 0 ${LOGO_VIEW_BOX} ${LOGO_VIEW_BOX}`,
} as const;

export const LogoTile = memo(function LogoTile() {
  useThemeRefresh();
  return (
    <Svg {...layer}>
      <Rect width={LOGO_VIEW_BOX} height={LOGO_VIEW_BOX} rx={LOGO_TILE_RADIUS} fill={colors.logoTile} />
    </Svg>
  );
});

/** One mark, in its place on the whole square. */
export const LogoStroke = memo(function LogoStroke({
  part,
  opacity = 1,
}: {
  part: LogoPart;
  opacity?: number;
}) {
  // Called in each memoised component: a new render of the parent alone stops at children whose
  // props are unchanged.
  useThemeRefresh();
  return (
    <Svg {...layer}>
      <Path d={LOGO_PARTS[part]} fill={colors.logoMark} opacity={opacity} />
    </Svg>
  );
});

export const LogoStill = memo(function LogoStill({ size }: { size: number }) {
  useThemeRefresh();
  return (
    <View style={{ width: size, height: size }}>
      <LogoTile />
      {LOGO_PART_NAMES.map((part) => (
        <LogoStroke key={part} part={part} />
      ))}
    </View>
  );
});
