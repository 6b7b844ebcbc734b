import type { SVGProps } from 'react';

interface SvgProps extends SVGProps<SVGSVGElement> {
  /** As the icons' package tells of a picture that stands alone. */
  accessible?: boolean;
  accessibilityLabel?: string;
}

/** The browser's own elements: an icon is drawn once and never measured, pressed or moved by itself. */
export const Svg = ({ accessible, accessibilityLabel, ...props }: SvgProps) => (
  <svg role={accessible ? 'img' : undefined} aria-label={accessibilityLabel} {...props} />
);

export const Circle = 'circle';
export const G = 'g';
export const Path = 'path';
export const Rect = 'rect';
