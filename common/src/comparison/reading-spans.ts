/*
 * Gives tokens their offsets in the text, then uses these spans to find the ruby segments and the
 * kana reading of one source part. Both steps count code points, so spans and parts can be
 * compared directly.
 */
import { hasKanji, isKanaOnly } from '../kana/kana-text';
import { type RubySegment, toRubySegments } from '../ruby/ruby-segments';
import type { ReadingSpan, SourcePart } from './comparison-document';

/** The tokens must tile their text. */
export function readingSpansFromTokens(
  tokens: readonly { readonly surface: string; readonly reading: string }[],
): ReadingSpan[] {
  let end = 0;
  return tokens.map(({ surface, reading }) => {
    const start = end;
    end += [...surface].length;
    return { start, end, text: surface, reading: hasKanji(surface) ? reading : '' };
  });
}

export interface PartReading {
  segments: RubySegment[];
  /** Of the whole part, in kana; empty when a span is cut or something isn't read in kana. */
  reading: string;
}

export function sourcePartReading(part: SourcePart, readings: readonly ReadingSpan[]): PartReading {
  const characters = [...part.text];
  const spans = readings.filter((span) => span.end > part.start && span.start < part.end);
  if (spans.length === 0) return { segments: [{ text: part.text }], reading: '' };

  const pieces = spans.map((span) => {
    // Span offsets count from the start of the text, the slice from the start of the part. For 3匹
    // at 3–5 and a part at 2–4 this gives slice(1, 2), which is '3'.
    const cut = characters.slice(
      Math.max(span.start, part.start) - part.start,
      Math.min(span.end, part.end) - part.start,
    );
    const isWhole = span.start >= part.start && span.end <= part.end;
    return { text: cut.join(''), reading: isWhole ? span.reading : '', isWhole };
  });
  // A span without a reading puts in its own text: よし and の give よしの. Kanji left this way fail the
  // kana check below.
  const reading = pieces.map((piece) => piece.reading || piece.text).join('');
  return {
    segments: pieces.flatMap((piece) =>
      piece.reading ? toRubySegments(piece.text, piece.reading) : [{ text: piece.text }],
    ),
    reading: pieces.every((piece) => piece.isWhole) && isKanaOnly(reading) ? reading : '',
  };
}
