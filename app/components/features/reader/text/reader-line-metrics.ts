/** Height of the box around reader glyphs, in em. */
export const GLYPH_BOX_EM = 1.448;
/** From the top of that box to the bottom of the glyphs, in em. */
export const GLYPH_BOTTOM_EM = 1.28;
/** Between the bottom of a word's glyphs and the rule under it. */
export const RULE_GAP = 3;
const RULE_HEIGHT = 2;

export type LineSpacing = 'compact' | 'relaxed';

/** The lines that stand above and below the text. */
export interface ReaderAnnotations {
  readonly furigana: boolean;
  readonly romaji: boolean;
}

export const PLAIN_ANNOTATIONS: ReaderAnnotations = { furigana: false, romaji: false };

/** In points, before the system's font scale. */
export interface ReaderLineMetrics {
  readonly rubySize: number;
  readonly rubyLineHeight: number;
  readonly romajiSize: number;
  /** Holds the rule under the word too. */
  readonly romajiLineHeight: number;
  readonly lineHeight: number;
  /** Centre of the first line of text, from the top of its readings. */
  readonly firstLineCenter: number;
}

/** Annotated lines get their air from the annotations; only plain text follows the line spacing. */
export function readerLineMetrics(
  fontSize: number,
  lineSpacing: LineSpacing,
  { furigana, romaji }: ReaderAnnotations,
): ReaderLineMetrics {
  const rubySize = Math.max(9, Math.round(fontSize * 0.5));
  const rubyLineHeight = rubySize + 2;
  const romajiSize = Math.max(9, Math.round(fontSize * 0.42));
  const plainLineHeight = Math.round(fontSize * (lineSpacing === 'relaxed' ? 1.85 : 1.55));
  const lineHeight = Math.max(minimumLineHeight(fontSize), furigana || romaji ? 0 : plainLineHeight);
  return {
    rubySize,
    rubyLineHeight,
    romajiSize,
    romajiLineHeight: romajiSize + RULE_GAP + RULE_HEIGHT + 2,
    lineHeight,
    firstLineCenter: (furigana ? rubyLineHeight : 0) + lineHeight / 2,
  };
}

export function minimumLineHeight(fontSize: number): number {
  return Math.ceil(fontSize * GLYPH_BOX_EM);
}

/** Where the glyphs end in a line, from its top: the glyph box stands in the line's middle. */
export function glyphBottom(lineHeight: number, fontSize: number): number {
  return (lineHeight - fontSize * GLYPH_BOX_EM) / 2 + fontSize * GLYPH_BOTTOM_EM;
}
