/*
 * Holds the glyphs that the app draws itself, in two kinds. The first two sit in the icon set's
 * `IconBase` and take its full props, so they can stand in the glyph table beside the imported
 * icons. The other two build their own `Svg`, take just a size and a colour, and fix their line
 * width.
 */
import IconBase from '@solar-icons/react-native/lib/IconBase';
import type { IconProps } from '@solar-icons/react-native/lib/types';
import { Circle, G, Path, Svg } from '@/platform/icon-shapes';

/**
 * Leaves the line width out, as it is fixed only for the glyphs that spread `builtInLine`.
 */
const line = { stroke: 'currentColor', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A target with rings. */
export function TargetGlyph(props: IconProps) {
  // Radii 10, 6 and 2 keep the rings 4 apart, and the outer one runs from 2 to 22.
  return (
    <IconBase {...props}>
      <Circle cx={12} cy={12} r={10} {...line} />
      <Circle cx={12} cy={12} r={6} {...line} />
      <Circle cx={12} cy={12} r={2} {...line} />
    </IconBase>
  );
}

/** An academic cap in a rounded square. */
export function LevelTestGlyph(props: IconProps) {
  return (
    <IconBase {...props}>
      <Path
        d="M2 12C2 7.286 2 4.929 3.464 3.464C4.929 2 7.286 2 12 2C16.714 2 19.071 2 20.536 3.464C22 4.929 22 7.286 22 12C22 16.714 22 19.071 20.536 20.536C19.071 22 16.714 22 12 22C7.286 22 4.929 22 3.464 20.536C2 19.071 2 16.714 2 12Z"
        {...line}
      />
      <Path d="M6 10L12 7L18 10L12 13Z" {...line} />
      <Path d="M8.5 11.5V15C10.5 16.7 13.5 16.7 15.5 15V11.5" {...line} />
    </IconBase>
  );
}

export interface BuiltInGlyphProps {
  size?: number;
  color?: string;
}

/**
 * The width is in units of the 24-unit view box, so it scales with the glyph: at size 48 the line
 * is 3 wide.
 */
const builtInLine = { ...line, strokeWidth: 1.5 };

/** A flame inside a flame. */
export function FireGlyph({ size = 24, color = 'currentColor' }: BuiltInGlyphProps) {
  // `color` on the `Svg` is what the strokes' `currentColor` resolves to, so the paths need no
  // colour of their own.
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none" color={color}>
      <G {...builtInLine}>
        <Path d="M12 21.5C16.418 21.5 20 17.918 20 13.5C20 9.9 18.3 6.7 16 4.3C15.8 5.6 15.1 6.6 14 7C13.7 5.1 12.4 3.4 10.5 2.5C10.5 6.9 4 8.2 4 13.5C4 17.918 7.582 21.5 12 21.5Z" />
        <Path d="M12 18.5C14.209 18.5 16 16.709 16 14.5C16 13.5 15.8 12.6 15.5 11.8C15 12.8 14.3 13.4 13.5 13.5C13.3 11.8 12.1 10.3 10.5 9.5C10.5 11.6 8 12.2 8 14.5C8 16.709 9.791 18.5 12 18.5Z" />
      </G>
    </Svg>
  );
}

/** A report card with its grade. */
export function ReportCardGlyph({ size = 24, color = 'currentColor' }: BuiltInGlyphProps) {
  // The frame is 18 units wide and 20 high; inside it stand an A with its crossbar and a line
  // beneath.
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 24 24" fill="none" color={color}>
      <G {...builtInLine}>
        <Path d="M3 12C3 7.286 3 4.929 4.318 3.464C5.636 2 7.757 2 12 2C16.243 2 18.364 2 19.682 3.464C21 4.929 21 7.286 21 12C21 16.714 21 19.071 19.682 20.536C18.364 22 16.243 22 12 22C7.757 22 5.636 22 4.318 20.536C3 19.071 3 16.714 3 12Z" />
        <Path d="M9 13L11.2 7.53C11.48 6.82 12.52 6.82 12.8 7.53L15 13M9.8 11H14.2" />
        <Path d="M8 17H16" />
      </G>
    </Svg>
  );
}
