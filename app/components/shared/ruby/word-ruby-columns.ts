import type { RubySegment } from '@wendle/common';
import { shareOverhangs } from './ruby-overhang';

/** What a word's columns were drawn at. A width that isn't known yet is missing. */
export interface MeasuredRuby {
  readonly bases: readonly (number | undefined)[];
  readonly readings: readonly (number | undefined)[];
}

export interface WordRubyColumn {
  readonly minWidth?: number;
  /** How far the reading stands beside the column's centre, to the right. */
  readonly shift: number;
}

/** Until everything is measured, each column is simply as wide as its reading. */
export function wordRubyColumns(
  segments: readonly RubySegment[],
  { bases, readings }: MeasuredRuby,
): WordRubyColumn[] {
  const isMeasured = segments.every(
    ({ reading }, index) => bases[index] !== undefined && (!reading || readings[index] !== undefined),
  );
  if (!isMeasured) {
    return segments.map(({ reading }, index) => ({
      minWidth: reading ? readings[index] : undefined,
      shift: 0,
    }));
  }

  const columns = segments.map(({ text, reading }, index) => {
    const readingWidth = reading ? (readings[index] ?? 0) : null;
    return {
      baseWidth: bases[index] ?? 0,
      readingWidth,
      reach: (readingWidth ?? 0) / Math.max(1, Array.from(reading ?? '').length),
      isBlank: text.trim() === '',
    };
  });
  return shareOverhangs(columns).map(({ left, right, widen }, index) => {
    const column = columns[index];
    if (!column || column.readingWidth === null) return { shift: 0 };
    return { minWidth: Math.ceil(column.baseWidth + widen), shift: (right - left) / 2 };
  });
}
