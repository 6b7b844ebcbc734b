/** Offsets in UTF-16 units; the end is exclusive. */
export interface SentenceRange {
  readonly start: number;
  readonly end: number;
}

const LONGEST_SENTENCE = 150;

const TERMINATORS = '。．！？!?\n';
const OPENERS = '「『（(【〈《［[〔“‘';
const CLOSERS = '」』）)】〉》］]〕”’';
const CLAUSE_MARKS = '、，,；;：:…‥';

export const isClauseMark = (character: string): boolean => isOneOf(CLAUSE_MARKS, character);
export const isOpener = (character: string): boolean => isOneOf(OPENERS, character);

/** The sentences of a paragraph as they are spoken. What stands in brackets ends none, unless a new line begins. */
export function splitJapaneseSentences(text: string, longest = LONGEST_SENTENCE): SentenceRange[] {
  const spoken: SentenceRange[] = [];
  for (const range of cutAtTerminators(text)) {
    const sentence = trimmed(text, range);
    if (sentence.start === sentence.end) continue;
    const previous = spoken.at(-1);
    const joins = previous && !(hasWords(text, previous) && hasWords(text, sentence));
    if (joins) spoken[spoken.length - 1] = { start: previous.start, end: sentence.end };
    else spoken.push(sentence);
  }
  return spoken.flatMap((sentence) => cutToLength(text, sentence, longest));
}

function cutAtTerminators(text: string): SentenceRange[] {
  const sentences: SentenceRange[] = [];
  let start = 0;
  let depth = 0;
  let at = 0;
  const cut = () => {
    sentences.push({ start, end: at });
    start = at;
  };
  while (at < text.length) {
    const character = text.charAt(at++);
    if (isOpener(character)) depth++;
    else if (isCloser(character)) {
      depth = Math.max(0, depth - 1);
      const next = text.charAt(at);
      const quoteEnds = depth === 0 && isTerminator(text.charAt(at - 2)) && (isOpener(next) || isSpace(next));
      if (quoteEnds) cut();
    } else if (isTerminator(character) && (depth === 0 || character === '\n')) {
      for (; isTerminator(text.charAt(at)) || isCloser(text.charAt(at)); at++) {
        if (isCloser(text.charAt(at))) depth = Math.max(0, depth - 1);
      }
      if (character === '\n') depth = 0;
      cut();
    }
  }
  if (start < text.length) cut();
  return sentences;
}

function trimmed(text: string, { start, end }: SentenceRange): SentenceRange {
  const slice = text.slice(start, end);
  const lead = slice.length - slice.trimStart().length;
  return { start: start + lead, end: start + Math.max(lead, slice.trimEnd().length) };
}

/** Cuts after a clause where one ends in the last two thirds of a piece. */
function cutToLength(text: string, { start, end }: SentenceRange, longest: number): SentenceRange[] {
  const pieces: SentenceRange[] = [];
  let from = start;
  while (end - from > longest) {
    let at = from + longest - 1;
    while (at > from + longest / 3 && !isClauseMark(text.charAt(at)) && !isSpace(text.charAt(at))) at--;
    const to = at > from + longest / 3 ? at + 1 : wholeCharacters(text, from + longest);
    pieces.push({ start: from, end: to });
    from = to;
  }
  pieces.push({ start: from, end });
  return pieces;
}

/** One unit earlier where the offset would part the two units of a character. */
const wholeCharacters = (text: string, offset: number): number =>
  (text.codePointAt(offset - 1) ?? 0) > 0xffff ? offset - 1 : offset;

const hasWords = (text: string, { start, end }: SentenceRange): boolean =>
  /[\p{L}\p{N}]/u.test(text.slice(start, end));

const isTerminator = (character: string): boolean => isOneOf(TERMINATORS, character);
const isCloser = (character: string): boolean => isOneOf(CLOSERS, character);
const isSpace = (character: string): boolean => /^\s$/.test(character);

function isOneOf(characters: string, character: string): boolean {
  return character !== '' && characters.includes(character);
}
