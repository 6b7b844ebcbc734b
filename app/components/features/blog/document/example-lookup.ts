/*
 * Finds what to look up at an offset of an example sentence. With tokens that match the text, the
 * word comes from buildReaderWords in its dictionary form. Otherwise only the highlight terms can
 * be found, in the pieces that splitExampleHighlights cuts.
 */
import { type StoredJapaneseToken, storedTokensMatchText } from '@wendle/common';
import { buildReaderWords } from '@/components/shared/ruby/reader-words';
import type { ExampleLookup } from './blog-document-actions';

/** A piece of a sentence, cut by the terms that it holds. */
export interface ExampleHighlightPiece {
  text: string;
  /** Null between terms. */
  term: string | null;
}

/** The word at an offset of an example, in the form under which dictionaries list it. */
export function exampleLookupAt(
  text: string,
  tokens: readonly StoredJapaneseToken[] | null,
  terms: readonly string[],
  offset: number,
): ExampleLookup | null {
  // Tokens of a different text would put words at the wrong offsets, so they count as missing. A
  // term has no known reading, which stays empty.
  if (!tokens || !storedTokensMatchText(tokens, text)) {
    const term = termAt(splitExampleHighlights(text, terms), offset);
    return term === null ? null : { text: term, reading: '' };
  }
  // The end is exclusive: an offset on the border of two words belongs to the later one.
  const word = buildReaderWords(tokens, terms).find(({ start, end }) => start <= offset && offset < end);
  if (!word || word.kind === 'symbol') return null;
  const { surface, reading, lemma, lemmaReading } = word;
  return !lemma || lemma === surface
    ? { text: surface, reading }
    : { text: lemma, reading: lemmaReading, surface };
}

/** The longest term wins where several begin. */
export function splitExampleHighlights(text: string, terms: readonly string[]): ExampleHighlightPiece[] {
  // Blanks have to go: an empty term would match at every offset with length 0, and the loop below
  // would never advance.
  const longestFirst = [...new Set(terms.map((term) => term.trim()).filter(Boolean))].sort(
    (a, b) => b.length - a.length,
  );
  const pieces: ExampleHighlightPiece[] = [];
  let plainStart = 0;
  // Closes the stretch before a term. Adjoining terms leave no empty piece between them.
  const endPlain = (end: number) => {
    if (end > plainStart) pieces.push({ text: text.slice(plainStart, end), term: null });
  };
  for (let offset = 0; offset < text.length; ) {
    const term = longestFirst.find((candidate) => text.startsWith(candidate, offset));
    if (term === undefined) {
      offset++;
      continue;
    }
    endPlain(offset);
    pieces.push({ text: term, term });
    offset += term.length;
    plainStart = offset;
  }
  endPlain(text.length);
  return pieces;
}

/**
 * Relies on the pieces covering the text without gaps. 東京で, 食べ and ました。 end at 3, 5 and 9, so
 * offset 4 gives 食べ and offset 5 null.
 */
function termAt(pieces: readonly ExampleHighlightPiece[], offset: number): string | null {
  let end = 0;
  const piece = pieces.find(({ text }) => {
    end += text.length;
    return offset < end;
  });
  return piece?.term ?? null;
}
