import type { RubySegment } from '@wendle/common';
import { readingTextWidth, sentenceTextWidth } from '@/components/shared/ruby/glyph-widths';
import { shareOverhangs } from '@/components/shared/ruby/ruby-overhang';

/** Extra width of a column that has to grow for its reading, so that readings keep apart. */
export const READER_RUBY_GAP = 2;

/** How a reading that is wider than its kanji is fitted over them. */
export interface ReadingOverhang {
  readonly readingWidth: number;
  /** How far the reading stands beside its column's centre, to the right. */
  readonly shift: number;
  /** Added on both sides of the column. */
  readonly padding: number;
}

interface OverhangOptions {
  readonly fontSize: number;
  readonly rubySize: number;
  readonly fontScale?: number;
  /** Whether a mark stands beside the word, over whose edge a reading may reach. */
  readonly leftRoom?: boolean;
  readonly rightRoom?: boolean;
}

/** One entry for each part of a word; null where the reading fits its kanji or isn't shown. */
export function segmentOverhangs(
  parts: readonly (RubySegment & { readonly visible: boolean })[],
  { fontSize, rubySize, fontScale = 1, leftRoom = false, rightRoom = false }: OverhangOptions,
): (ReadingOverhang | null)[] {
  const scale = fontScale > 0 ? fontScale : 1;
  const reach = rubySize * scale;
  const columns = parts.map(({ text, reading, visible }) => ({
    baseWidth: sentenceTextWidth(text, fontSize * scale),
    readingWidth: visible && reading ? readingTextWidth(reading, reach) : null,
    reach,
  }));
  const edgeRoom = { left: leftRoom ? reach / 2 : 0, right: rightRoom ? reach / 2 : 0 };

  return shareOverhangs(columns, edgeRoom).map(({ left, right, widen }, index) => {
    const { readingWidth = null, baseWidth = 0 } = columns[index] ?? {};
    if (readingWidth === null || readingWidth <= baseWidth) return null;
    const gap = widen > 0 ? READER_RUBY_GAP * scale : 0;
    return { readingWidth, shift: (right - left) / 2, padding: (widen + gap) / 2 };
  });
}
