import { toHiragana } from '@wendle/common';
import { vowelsAfter } from './romaji-keys';
import { buildRubyParts, isKanaChar, normalizeForTypingCompare, type TypingRubyPart } from './typing-target';

export interface AnswerTexts {
  written: string;
  /** May be empty. */
  reading: string;
  /** Which characters carry which reading, where that is known better than from the two texts. */
  ruby?: readonly TypingRubyPart[];
}

/** What may be typed for an answer, in the form in which texts are compared. */
export interface ExpectedAnswer {
  readonly written: readonly string[];
  /** In hiragana; the written form where no reading is known. */
  readonly reading: readonly string[];
  /** Guides romaji to its kana. */
  readonly romajiTarget: string;
  readonly parts: readonly ExpectedPart[];
}

/** A run of the answer that is typed as written or by its reading. */
interface ExpectedPart {
  readonly written: readonly string[];
  readonly reading: readonly string[];
}

/** A place that a typed text has reached in the answer. */
export interface ReachedPlace {
  /** Typed characters that led there. */
  readonly typed: number;
  /** Characters of the written form and of the reading that lie behind it. */
  readonly written: number;
  readonly reading: number;
  /** Whether romaji can go on from here: not from within a word begun in kanji. */
  readonly open: boolean;
}

const START: ReachedPlace = { typed: 0, written: 0, reading: 0, open: true };

const VOWEL_KANA: Readonly<Record<string, string>> = { a: 'あ', i: 'い', u: 'う', e: 'え', o: 'お' };

export function expectAnswer({ written, reading, ruby }: AnswerTexts): ExpectedAnswer {
  const writtenForm = normalizeForTypingCompare(written);
  const readingForm = toHiragana(normalizeForTypingCompare(reading || written));
  const parts =
    alignParts(written, ruby ?? buildRubyParts(written, null, reading), readingForm) ??
    partOf(writtenForm, readingForm);
  return {
    written: Array.from(writtenForm),
    reading: Array.from(readingForm),
    romajiTarget: reading && readingForm,
    parts,
  };
}

/** Every place that a typed text can have reached, and whether all of it leads to the answer's end. */
export function followAnswer(
  expected: ExpectedAnswer,
  typed: readonly string[],
): { places: ReachedPlace[]; complete: boolean } {
  const hiragana = typed.map(toHiragana);
  const places = [START];
  let starts = new Set([0]);
  let written = 0;
  let reading = 0;
  for (const part of expected.parts) {
    const ends = new Set<number>();
    for (const start of starts) {
      const byReading = countWhile(part.reading, (_, index) =>
        soundsAlike(expected.reading, reading + index, hiragana[start + index]),
      );
      const readingWhole = byReading === part.reading.length;
      if (readingWhole) ends.add(start + byReading);
      places.push({
        typed: start + byReading,
        written: written + (readingWhole ? part.written.length : isKanaPart(part) ? byReading : 0),
        reading: reading + byReading,
        open: true,
      });
      if (isKanaPart(part)) continue;
      const byWriting = countWhile(part.written, (character, index) => typed[start + index] === character);
      const writingWhole = byWriting === part.written.length;
      if (writingWhole) ends.add(start + byWriting);
      places.push({
        typed: start + byWriting,
        written: written + byWriting,
        reading: reading + (writingWhole ? part.reading.length : 0),
        open: writingWhole,
      });
    }
    written += part.written.length;
    reading += part.reading.length;
    starts = ends;
  }
  return { places, complete: starts.has(typed.length) };
}

/** Whether a typed hiragana stands for the expected one at a place, by its sound or by its long vowel. */
export function soundsAlike(expected: readonly string[], index: number, typed: string | undefined): boolean {
  const kana = expected[index];
  if (typed === undefined || kana === undefined) return false;
  if (typed === kana) return true;
  const pair = [typed, kana].sort().join('');
  if (pair === 'おを') return true;
  if (index === 0) return false;
  if (pair === 'はわ' || pair === 'えへ') return true;
  return (
    kana === 'ー' && Array.from(vowelsAfter(expected[index - 1])).some((key) => VOWEL_KANA[key] === typed)
  );
}

export function countWhile<Item>(
  items: readonly Item[],
  holds: (item: Item, index: number) => boolean,
): number {
  const end = items.findIndex((item, index) => !holds(item, index));
  return end < 0 ? items.length : end;
}

/**
 * Where the ruby gives no reading, as for digits and Latin letters, or one over kana too, the whole reading tells
 * what is left for them. Null when the two texts don't fit together.
 */
function alignParts(
  written: string,
  ruby: readonly TypingRubyPart[],
  reading: string,
): ExpectedPart[] | null {
  const characters = Array.from(written);
  const runs = ruby.flatMap(({ start, end, reading: over = '' }) => {
    const texts = splitByKana(normalizeForTypingCompare(characters.slice(start, end).join('')));
    return texts.map((text) => {
      if (isKanaChar(text.charAt(0))) return { text, reading: toHiragana(text) };
      return { text, reading: texts.length === 1 ? toHiragana(normalizeForTypingCompare(over)) : '' };
    });
  });
  const readings = shareReading(runs, reading);
  return readings && runs.flatMap(({ text }, index) => partOf(text, readings[index] ?? ''));
}

/**
 * Gives each run without a reading the shortest stretch that lets the rest fit. Remembering the dead ends keeps a
 * long text from trying every split.
 */
function shareReading(runs: readonly { reading: string }[], reading: string): string[] | null {
  const deadEnds = new Set<string>();
  const share = (index: number, start: number): string[] | null => {
    const run = runs[index];
    if (!run) return start === reading.length ? [] : null;
    if (deadEnds.has(`${index} ${start}`)) return null;
    if (run.reading === '' || reading.startsWith(run.reading, start)) {
      const shortest = start + Math.max(1, run.reading.length);
      const longest = run.reading === '' ? reading.length : shortest;
      for (let end = shortest; end <= longest; end += 1) {
        const rest = share(index + 1, end);
        if (rest) return [reading.slice(start, end), ...rest];
      }
    }
    deadEnds.add(`${index} ${start}`);
    return null;
  };
  return share(0, 0);
}

const partOf = (written: string, reading: string): ExpectedPart[] => [
  { written: Array.from(written), reading: Array.from(reading) },
];

const splitByKana = (text: string): string[] =>
  text.match(/[\p{Script=Hiragana}\p{Script=Katakana}ー]+|[^\p{Script=Hiragana}\p{Script=Katakana}ー]+/gu) ??
  [];

const isKanaPart = ({ written }: ExpectedPart): boolean => written.every(isKanaChar);
