import { type RubySegment, type StoredJapaneseToken, storedTokensMatchText } from '@wendle/common';
import { type FuriganaSettings, visibleRuby } from './furigana-mode';
import { buildReaderWords, plainReaderWords, type ReaderWordInfo } from './reader-words';
import type { RubyUnit } from './ruby-paragraphs';

/** Offsets in UTF-16 units, the end excluded. */
export interface TextRange {
  start: number;
  end: number;
}

export interface SentenceMarks {
  /** Take the place of the terms. */
  highlights?: readonly TextRange[];
  underlines?: readonly TextRange[];
  /** Without it every reading shows. */
  furigana?: FuriganaSettings;
}

type StoredTokens = readonly StoredJapaneseToken[] | null | undefined;

/** The words of a sentence; one that can't be looked up where its tokens don't belong to it. */
export function sentenceWords(
  text: string,
  tokens: StoredTokens,
  terms: readonly string[] = [],
): ReaderWordInfo[] {
  return tokens && storedTokensMatchText(tokens, text)
    ? buildReaderWords(tokens, terms)
    : plainReaderWords(text);
}

/** The lines of a sentence as groups of columns, each of which stays on one row when it can. */
export function exampleRubyLines(
  text: string,
  tokens: StoredTokens,
  terms: readonly string[] = [],
  { highlights, underlines = [], furigana }: SentenceMarks = {},
): RubyUnit[][][] {
  const words = sentenceWords(text, tokens, terms);
  const groupLimit = storedTokensMatchText(tokens, text) ? WORD_GROUP_LIMIT : 1;
  const highlighted = markRanges(text, highlights ?? findTerms(words, terms));
  const underlined = markRanges(text, underlines);
  const hasUnderlines = underlined.includes(true);

  const lines: RubyUnit[][][] = [[]];
  let before = '';
  for (const word of words) {
    let wordGroup: RubyUnit[] | null = null;
    for (const piece of cutWord(word, furigana)) {
      const end = piece.start + piece.text.length;
      if (/^[\r\n]+$/.test(piece.text)) {
        if (before !== '\r' || piece.text !== '\n') lines.push([]);
        wordGroup = null;
      } else {
        const unit: RubyUnit = {
          ...piece,
          highlighted: highlighted.slice(piece.start, end),
          ...(hasUnderlines && { underlined: underlined.slice(piece.start, end) }),
        };
        const line = lines.at(-1);
        const last = line?.at(-1);
        if (last && (CLOSING.test(piece.text) || OPENING.test(before))) last.push(unit);
        else if (wordGroup && wordGroup.length < groupLimit) wordGroup.push(unit);
        else {
          wordGroup = [unit];
          line?.push(wordGroup);
        }
      }
      before = piece.text;
    }
  }
  return lines;
}

const WORD_GROUP_LIMIT = 6;

/** Marks that never begin a row, and marks that never end one. */
const CLOSING = /^[、。，．・：；！？）」』】〉》〕”’…ー〜,.;:!?)\]]+$/;
const OPENING = /^[（「『【〈《〔“‘([]+$/;

function findTerms(words: readonly ReaderWordInfo[], terms: readonly string[]): TextRange[] {
  const wanted = new Set(terms.map((term) => term.trim()).filter(Boolean));
  return words.filter(
    ({ kind, surface, lemma }) => kind !== 'symbol' && (wanted.has(surface) || wanted.has(lemma)),
  );
}

function markRanges({ length }: string, ranges: readonly TextRange[]): boolean[] {
  const marks = new Array<boolean>(length).fill(false);
  for (const { start, end } of ranges) marks.fill(true, start, end);
  return marks;
}

/** Kanji that share a reading stay together; everything else comes apart by characters. */
function cutWord({ start, ruby }: ReaderWordInfo, furigana: FuriganaSettings | undefined) {
  let offset = start;
  return ruby.flatMap((segment) => {
    const reading = shownReading(segment, furigana);
    return (reading ? [segment.text] : Array.from(segment.text)).map((text) => {
      const piece = { start: offset, text, reading };
      offset += text.length;
      return piece;
    });
  });
}

function shownReading(segment: RubySegment, furigana: FuriganaSettings | undefined): string {
  return !furigana || visibleRuby(segment, furigana) ? (segment.reading ?? '') : '';
}
