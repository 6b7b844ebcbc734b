/*
 * Draws a tab icon's lines as a stroke in the given theme colour.
 */
import { type Color, useColor } from '@/components/shared/theme/use-color';
import { Path, Svg } from '@/platform/icon-shapes';
import { ICON_SIZE } from './tab-bar-defaults';
import { getTabIconDrawing, type TabIconName } from './tab-icon-artwork';

export function TabIcon({ color, name, size }: { color: Color; name: TabIconName; size: number }) {
  // Caps the size: anything above ICON_SIZE is drawn at ICON_SIZE, and smaller sizes are kept. The
  // view box scales the lines to fit.
  const side = Math.min(size, ICON_SIZE);
  const { lines, viewBox } = getTabIconDrawing(name);
  return (
    <Svg aria-hidden width={side} height={side} viewBox={viewBox} fill="none">
      <Path
        d={lines}
        stroke={useColor(color)}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
