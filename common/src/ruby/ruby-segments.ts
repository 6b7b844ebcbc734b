import { hasKanji, isKanaCharacter, toHiragana } from '../kana/kana-text';

/** A piece of Japanese text with the hiragana that stand over it, if any. */
export type RubySegment = {
  readonly text: string;
  readonly reading?: string;
};

/**
 * Splits a word along its kana, so that each reading stands over its own kanji. A word whose kana do not
 * occur in its reading keeps the whole reading over the whole word.
 */
export function toRubySegments(text: string, reading: string): RubySegment[] {
  if (!text) return [];
  const hiragana = toHiragana(reading);
  if (!hiragana || !hasKanji(text)) return [{ text }];
  return alignRuns(splitByKana(text), hiragana) ?? [{ text, reading: hiragana }];
}

/** Neighbours without a reading become one segment; readings stay with their own kanji. */
export function toRubySegmentsForTokens(
  tokens: readonly { readonly surface: string; readonly reading: string }[],
): RubySegment[] {
  const segments: RubySegment[] = [];
  for (const segment of tokens.flatMap((token) => toRubySegments(token.surface, token.reading))) {
    const last = segments.at(-1);
    if (last && !last.reading && !segment.reading) {
      segments[segments.length - 1] = { text: last.text + segment.text };
    } else {
      segments.push(segment);
    }
  }
  return segments;
}

/** 食[た]べる: a blank parts two neighbouring readings, so that each bracket belongs to one word. */
export function formatRubyText(segments: readonly RubySegment[]): string {
  return segments
    .map(({ text, reading }, index) => {
      if (!reading) return text;
      return `${segments[index - 1]?.reading ? ' ' : ''}${text}[${reading}]`;
    })
    .join('');
}

type Run = { readonly text: string; readonly isKana: boolean };

function splitByKana(text: string): Run[] {
  const runs: Run[] = [];
  for (const character of text) {
    const isKana = isKanaCharacter(character);
    const last = runs.at(-1);
    if (last?.isKana === isKana) runs[runs.length - 1] = { text: last.text + character, isKana };
    else runs.push({ text: character, isKana });
  }
  return runs;
}

/**
 * Gives each kanji run, from left to right, the shortest part of the reading that still lets the rest fit;
 * null when nothing fits. Remembering the dead ends keeps a long text from trying every split.
 */
function alignRuns(runs: readonly Run[], reading: string): RubySegment[] | null {
  const deadEnds = new Set<string>();

  const align = (index: number, start: number): RubySegment[] | null => {
    const run = runs[index];
    if (!run) return start === reading.length ? [] : null;
    const place = `${index}:${start}`;
    if (deadEnds.has(place)) return null;

    if (run.isKana) {
      const isNext = reading.startsWith(toHiragana(run.text), start);
      const rest = isNext && align(index + 1, start + run.text.length);
      if (rest) return [{ text: run.text }, ...rest];
    } else {
      for (let end = start + 1; end <= reading.length; end++) {
        const rest = align(index + 1, end);
        if (rest) return [{ text: run.text, reading: reading.slice(start, end) }, ...rest];
      }
    }
    deadEnds.add(place);
    return null;
  };

  return align(0, 0);
}
