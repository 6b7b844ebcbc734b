import type { IconProps } from '@solar-icons/react-native/lib/types';
import { type Color, useColor } from '../theme/use-color';
import { iconGlyphs } from './app-icon-glyphs';
import { FireGlyph, ReportCardGlyph } from './app-icon-own-glyphs';

/** Their line width is part of the drawing, whatever a caller asks for. */
const builtInGlyphs = {
  'i-hugeicons-fire-03': FireGlyph,
  'i-hugeicons-school-report-card': ReportCardGlyph,
};

export type AppIconName = keyof typeof iconGlyphs | keyof typeof builtInGlyphs;

export interface AppIconProps extends Omit<IconProps, 'color'> {
  name: AppIconName;
  color?: Color;
}

/** A browser presses a drawing together where a long text stands beside it. */
const WHOLE = { flexShrink: 0 };

/** A picture beside a text or a label; one that stands alone takes an `alt`. */
export function AppIcon({ name, color: asked, ...props }: AppIconProps) {
  const color = useColor(asked);
  if (isBuiltIn(name)) {
    const Glyph = builtInGlyphs[name];
    return <Glyph size={props.size} color={color} />;
  }
  const Glyph = iconGlyphs[name]();
  return <Glyph aria-hidden={!props.alt} color={color} style={WHOLE} {...props} />;
}

function isBuiltIn(name: AppIconName): name is keyof typeof builtInGlyphs {
  return name in builtInGlyphs;
}
