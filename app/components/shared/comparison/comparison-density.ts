export type ComparisonDensity = 'comfortable' | 'compact';

/** Type sizes and the height between the two rows, in points. */
export const DENSITY = {
  comfortable: { source: 24, reading: 11, target: 15, band: 52, gap: 'gap-4', inset: 'p-4' },
  compact: { source: 20, reading: 10, target: 14, band: 36, gap: 'gap-3', inset: 'p-3' },
} as const satisfies Record<ComparisonDensity, object>;
