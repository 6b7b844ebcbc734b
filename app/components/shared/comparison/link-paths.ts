import type { ComparisonBlock } from '@wendle/common';

interface Point {
  readonly x: number;
  readonly y: number;
}

/** Where the curves meet each source part and each piece of the translation; nothing where none is drawn yet. */
export interface LinkAnchors {
  readonly source: readonly (Point | undefined)[];
  readonly target: readonly (Point | undefined)[];
}

export interface LinkPath {
  readonly link: number;
  readonly d: string;
}

/** Curves that leave every word upright and meet in the middle of their link. */
export function linkPaths({ links }: ComparisonBlock, anchors: LinkAnchors): LinkPath[] {
  return links.flatMap((link, index) => {
    const sources = link.source.flatMap((part) => anchors.source[part] ?? []);
    const targets = link.target.flatMap((piece) => anchors.target[piece] ?? []);
    if (sources.length === 0 || targets.length === 0) return [];
    const all = [...sources, ...targets];
    const hub = {
      x: all.reduce((sum, { x }) => sum + x, 0) / all.length,
      y: (Math.max(...sources.map(({ y }) => y)) + Math.min(...targets.map(({ y }) => y))) / 2,
    };
    const curves = [
      ...sources.map((point) => curve(point, { x: point.x, y: hub.y }, hub, hub)),
      ...targets.map((point) => curve(hub, hub, { x: point.x, y: hub.y }, point)),
    ];
    return { link: index, d: curves.join(' ') };
  });
}

export function linkStroke(
  link: number,
  highlighted: ReadonlySet<number>,
): { width: number; opacity: number } {
  if (highlighted.size === 0) return { width: 1.5, opacity: 0.35 };
  return highlighted.has(link) ? { width: 2.5, opacity: 0.95 } : { width: 1.5, opacity: 0.14 };
}

/** The middles of items that are spread evenly over a row, the first and the last at its ends. */
export function spreadCentres(
  widths: readonly (number | undefined)[],
  rowWidth: number,
  smallestGap: number,
): (number | undefined)[] {
  const drawn = widths.filter((width) => width !== undefined);
  const free = rowWidth - drawn.reduce((sum, width) => sum + width, 0);
  const gap = Math.max(smallestGap, free / Math.max(1, drawn.length - 1));
  let left = 0;
  return widths.map((width) => {
    if (width === undefined) return undefined;
    const centre = left + width / 2;
    left += width + gap;
    return centre;
  });
}

const curve = (from: Point, leaving: Point, arriving: Point, to: Point): string =>
  `M ${written(from)} C ${written(leaving)}, ${written(arriving)}, ${written(to)}`;

const written = ({ x, y }: Point): string => `${rounded(x)} ${rounded(y)}`;
const rounded = (value: number): number => Math.round(value * 10) / 10;
