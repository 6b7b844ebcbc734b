import { type StoredJapaneseToken, storedTokensMatchText } from '@wendle/common';
import {
  buildReaderWords,
  plainReaderWord,
  type ReaderWordInfo,
} from '@/components/shared/ruby/reader-words';
import { normalizeSavedText } from '../word/saved-words';

/** A piece of a segment's text, as it is laid out and tapped. The tokens of a segment tile its text. */
export interface ReaderToken {
  readonly text: string;
  /** Offset in the segment's text, in UTF-16 units. */
  readonly start: number;
  readonly word: ReaderWordInfo;
  /** Whether a tap looks the word up. */
  readonly isLookupCandidate: boolean;
  readonly isKeyVocabulary: boolean;
  readonly isBookmarked: boolean;
}

/** What marks the words of a segment. */
export interface ReaderMarks {
  /** Texts of the article's key words, as they are written. */
  readonly keyWords: ReadonlySet<string>;
  /** Texts that stay one word. */
  readonly terms: readonly string[];
  /** As `normalizeSavedText` leaves them. */
  readonly savedWords: ReadonlySet<string>;
}

/** A text whose analysis is missing or stale becomes one token a character, none of them tappable. */
export function tokenizeSegment(
  text: string,
  tokens: readonly StoredJapaneseToken[] | null | undefined,
  { keyWords, terms, savedWords }: ReaderMarks,
): ReaderToken[] {
  if (!tokens || !storedTokensMatchText(tokens, text)) return plainTokens(text);
  return buildReaderWords(tokens, terms).map((word) => {
    const { surface, lemma } = word;
    const isWord = word.kind !== 'symbol';
    return {
      text: surface,
      start: word.start,
      word,
      isLookupCandidate: isWord,
      isKeyVocabulary: isWord && (keyWords.has(surface) || keyWords.has(lemma)),
      isBookmarked:
        isWord && (savedWords.has(normalizeSavedText(surface)) || savedWords.has(normalizeSavedText(lemma))),
    };
  });
}

/** Whether two lists would be drawn and tapped alike, so that the old one can stay in use. */
export function sameTokens(a: readonly ReaderToken[], b: readonly ReaderToken[]): boolean {
  return sameValue(a.map(whatDiffers), b.map(whatDiffers));
}

/** The rest of a word follows from the morphemes that it is made of. */
const whatDiffers = ({ word, ...token }: ReaderToken) => [token, word.lemma, word.tokens];

/** The new list with the records of the old one wherever they still hold; the old list when all of them do. */
export function reuseTokens(
  before: readonly ReaderToken[],
  after: readonly ReaderToken[],
): readonly ReaderToken[] {
  if (sameTokens(before, after)) return before;
  const known = new Map(before.map((token) => [token.start, token]));
  return after.map((token) => {
    const old = known.get(token.start);
    return old && sameTokens([old], [token]) ? old : token;
  });
}

function plainTokens(text: string): ReaderToken[] {
  let start = 0;
  return Array.from(text, (character) => {
    const word = plainReaderWord(character, start);
    start = word.end;
    return {
      text: character,
      start: word.start,
      word,
      isLookupCandidate: false,
      isKeyVocabulary: false,
      isBookmarked: false,
    };
  });
}

/** Tokens hold nothing but plain records, lists, texts, numbers and flags. */
function sameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  const entries = Object.entries(a);
  return (
    entries.length === Object.keys(b).length &&
    entries.every(([key, value]) => sameValue(value, Reflect.get(b, key)))
  );
}
