import { visibleRuby } from '@/components/shared/ruby/furigana-mode';
import type { ReaderTextMetrics } from '../text/reader-text-metrics';
import type { ReaderToken } from '../text/reader-tokens';
import { type ReadingOverhang, segmentOverhangs } from '../text/segment-overhangs';

/** A part of a word, with what stands above it. */
export interface WordPart {
  readonly text: string;
  /** Null where none is shown. */
  readonly reading: string | null;
  /** Null for a reading that its kanji are wide enough for. */
  readonly overhang: ReadingOverhang | null;
}

interface OverhangRoom {
  /** Whether a reading may reach over the mark beside the word. */
  readonly overhangLeft: boolean;
  readonly overhangRight: boolean;
}

/** A word without any reading to show is one part. */
export function wordParts(
  { text, word }: ReaderToken,
  { showFurigana, furigana, fontSize, fontScale, line }: ReaderTextMetrics,
  { overhangLeft, overhangRight }: OverhangRoom,
): readonly WordPart[] {
  const isShown = showFurigana && word.ruby.some((part) => visibleRuby(part, furigana));
  if (!isShown) return [{ text, reading: null, overhang: null }];
  const parts = word.ruby.map((part) => ({ ...part, visible: visibleRuby(part, furigana) }));
  const overhangs = segmentOverhangs(parts, {
    fontSize,
    rubySize: line.rubySize,
    fontScale,
    leftRoom: overhangLeft,
    rightRoom: overhangRight,
  });
  return parts.map((part, index) => ({
    text: part.text,
    reading: (part.visible && part.reading) || null,
    overhang: overhangs[index] ?? null,
  }));
}

/** The Latin face has an ellipsis and quotes too, which aren't those of Japanese. */
export const isJapaneseMark = ({ text, word }: ReaderToken): boolean =>
  word.kind === 'symbol' && !/[a-z\d]/i.test(text);

/** Symbols keep the line under them free, as do words without a sound. */
export const wordRomaji = ({ word }: ReaderToken): string => (word.kind !== 'symbol' && word.romaji) || ' ';
