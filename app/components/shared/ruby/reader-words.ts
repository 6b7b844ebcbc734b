import {
  fromStoredJapaneseTokens,
  groupJapaneseWords,
  isVocabularyEntryText,
  type JapaneseToken,
  kanaAsHeard,
  lemmaReadingOf,
  type RubySegment,
  type StoredJapaneseToken,
  toRubySegmentsForTokens,
} from '@wendle/common';
import {
  describeJapaneseInflection,
  isFunctionWordPos,
  type JapaneseInflection,
} from './japanese-inflections';
import { readingToRomaji } from './reading-romaji';

/** A word of an analysed text, or a run of words that spells one term. Offsets count UTF-16 units. */
export interface ReaderWordInfo {
  readonly surface: string;
  readonly start: number;
  readonly end: number;
  /** The dictionary form. */
  readonly lemma: string;
  /** Empty when it can't be told. */
  readonly lemmaReading: string;
  readonly reading: string;
  /** The analyser's Japanese tag, such as 名詞. */
  readonly pos: string;
  /** Particles and auxiliary verbs are "function"; punctuation, blanks and bare numbers are "symbol". */
  readonly kind: 'content' | 'function' | 'symbol';
  readonly inflections: readonly JapaneseInflection[];
  readonly ruby: readonly RubySegment[];
  /** Empty when the word has no sound. */
  readonly romaji: string;
  readonly tokens: readonly JapaneseToken[];
}

/** The words of a text that its tokens tile. Words that together spell one of the terms become one word. */
export function buildReaderWords(
  tokens: readonly StoredJapaneseToken[],
  terms: readonly string[] = [],
): ReaderWordInfo[] {
  const words = groupJapaneseWords(fromStoredJapaneseTokens(tokens));
  const longestFirst = [...new Set(terms)]
    .map((term) => term.trim())
    .filter((term) => term.length > 1)
    .sort((a, b) => b.length - a.length);

  const readerWords: ReaderWordInfo[] = [];
  for (let index = 0; index < words.length; ) {
    const match = findTerm(words, index, longestFirst);
    const end = match?.end ?? index + 1;
    const spanned = words.slice(index, end).flatMap((word) => word.tokens);
    readerWords.push(toReaderWord(spanned, match?.term, readerWords.at(-1)?.tokens.at(-1)));
    index = end;
  }
  return readerWords;
}

/** A text without an analysis, as one word that can't be looked up. */
export function plainReaderWords(text: string): ReaderWordInfo[] {
  return text ? [plainReaderWord(text)] : [];
}

export function plainReaderWord(text: string, start = 0): ReaderWordInfo {
  return {
    surface: text,
    start,
    end: start + text.length,
    lemma: text,
    lemmaReading: '',
    reading: '',
    pos: '記号',
    kind: 'symbol',
    inflections: [],
    ruby: [{ text }],
    romaji: '',
    tokens: [],
  };
}

/** The first term that two or more whole words from here on spell, and where it ends. */
function findTerm(
  words: readonly { readonly surface: string }[],
  start: number,
  terms: readonly string[],
): { term: string; end: number } | null {
  const first = words[start]?.surface ?? '';
  for (const term of terms) {
    if (term === first || !term.startsWith(first)) continue;
    let joined = first;
    let end = start + 1;
    while (joined.length < term.length && end < words.length) joined += words[end++]?.surface;
    if (joined === term) return { term, end };
  }
  return null;
}

function toReaderWord(
  tokens: readonly JapaneseToken[],
  term: string | undefined,
  before: JapaneseToken | undefined,
): ReaderWordInfo {
  const [head] = tokens;
  if (!head) return plainReaderWord('');
  const surface = tokens.map((token) => token.surface).join('');
  const reading = tokens.map((token) => token.reading).join('');
  let inflections: readonly JapaneseInflection[] | undefined;
  let ruby: readonly RubySegment[] | undefined;
  let romaji: string | undefined;
  return {
    surface,
    start: head.start,
    end: head.start + surface.length,
    lemma: term ?? head.lemma,
    lemmaReading: term ? reading : lemmaReadingOf(head),
    reading,
    pos: head.pos,
    kind: kindOf(surface, head.pos),
    tokens,
    // Worked out when somebody asks: an article has hundreds of words, and draws a screen of them at a time.
    get inflections() {
      inflections ??= term ? [] : describeJapaneseInflection(tokens);
      return inflections;
    },
    get ruby() {
      ruby ??= toRubySegmentsForTokens(tokens);
      return ruby;
    },
    get romaji() {
      romaji ??= romajiOf(tokens, before);
      return romaji;
    },
  };
}

function kindOf(surface: string, pos: string): ReaderWordInfo['kind'] {
  if (pos === '記号' || !isVocabularyEntryText(surface.replace(/\s/g, ''))) return 'symbol';
  return isFunctionWordPos(pos) ? 'function' : 'content';
}

function romajiOf(tokens: readonly JapaneseToken[], before: JapaneseToken | undefined): string {
  const romaji = tokens.map((token, index) => {
    // In Latin letters a polite ending stands for itself, as it does after a noun: tanoshikatta desu.
    const gap = index > 0 && token.lemma === 'です' ? ' ' : '';
    return gap + tokenRomaji(token, tokens[index - 1] ?? before);
  });
  return /[a-z]/i.test(romaji.join('')) ? romaji.join('') : '';
}

function tokenRomaji(token: JapaneseToken, before?: JapaneseToken): string {
  // A small っ is heard in what follows it: 買っ and た are katta, 一 and 本 are i and ppon.
  const doubling = before && /[っッ]$/.test(before.reading || before.surface) ? 'ッ' : '';
  return readingToRomaji(doubling + kanaAsHeard(token));
}
