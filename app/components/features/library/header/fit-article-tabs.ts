/** In points. */
export const TAB_FIT = {
  fontSize: 19,
  /** The smallest that a label may be on the screen, after the user's font scale. */
  minScreenFontSize: 15,
  gap: 20,
  tightGap: 12,
  trailingGap: 8,
  slack: 2,
};

const FONT_SIZE_STEP = 0.5;

/** Measured widths, all with the user's font scale in them. */
export interface TabWidths {
  available: number;
  labels: readonly number[];
  shortLabels: readonly number[];
  /** The two metric pills beside the tabs, and the one that can stand for both. */
  trailing: number;
  compactTrailing: number;
}

interface TabFitInput extends TabWidths {
  textScale: number;
  /** How much wider smaller labels turned out than their size says. */
  widthFactor: number;
}

export interface TabFitResult {
  fontSize: number;
  gap: number;
  /** One pill in place of two. */
  compact: boolean;
  short: boolean;
  /** Off when even the smallest layout may cut a label. */
  fits: boolean;
}

/** The layout until something has been measured. */
export const REGULAR_TAB_FIT: TabFitResult = {
  fontSize: TAB_FIT.fontSize,
  gap: TAB_FIT.gap,
  compact: false,
  short: false,
  fits: true,
};

/** From the roomiest layout to the smallest. */
const steps = [
  { gap: TAB_FIT.gap, compact: false, short: false, shrinks: false },
  { gap: TAB_FIT.tightGap, compact: false, short: false, shrinks: false },
  { gap: TAB_FIT.tightGap, compact: true, short: false, shrinks: false },
  { gap: TAB_FIT.tightGap, compact: true, short: false, shrinks: true },
  { gap: TAB_FIT.tightGap, compact: true, short: true, shrinks: true },
];

export function fitArticleTabs(input: TabFitInput): TabFitResult {
  for (const { gap, compact, short, shrinks } of steps) {
    const fontSize = fittingFontSize(
      input,
      short ? input.shortLabels : input.labels,
      gap,
      compact ? input.compactTrailing : input.trailing,
    );
    if (fontSize === null || (fontSize < TAB_FIT.fontSize && !shrinks)) continue;
    return { fontSize, gap, compact, short, fits: true };
  }
  return {
    fontSize: minFontSize(input),
    gap: TAB_FIT.tightGap,
    compact: true,
    short: true,
    fits: false,
  };
}

/** The largest size at which the labels stand in one line; null when that is too small to read. */
export function fittingFontSize(
  input: Pick<TabFitInput, 'available' | 'textScale' | 'widthFactor'>,
  widths: readonly number[],
  gap: number,
  trailing: number,
): number | null {
  const total = sum(widths);
  const room = input.available - trailing - TAB_FIT.trailingGap - gap * (widths.length - 1) - TAB_FIT.slack;
  if (total <= 0) return TAB_FIT.fontSize;
  if (room <= 0) return null;
  if (total <= room) return TAB_FIT.fontSize;
  const exact = (TAB_FIT.fontSize * room) / (total * input.widthFactor);
  const fontSize = Math.floor(exact / FONT_SIZE_STEP) * FONT_SIZE_STEP;
  return fontSize < minFontSize(input) ? null : Math.min(fontSize, TAB_FIT.fontSize);
}

export const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

const minFontSize = ({ textScale }: Pick<TabFitInput, 'textScale'>): number =>
  TAB_FIT.minScreenFontSize / Math.max(1, textScale);
