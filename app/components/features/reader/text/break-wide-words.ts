import type { RubySegment } from '@wendle/common';
import { readingToRomaji } from '@/components/shared/ruby/reading-romaji';
import type { ReaderToken } from './reader-tokens';
import { clingsToText, isOpeningMark } from './wrap-groups';

/** A token in its line. Its index is its place in the paragraph. */
export interface PlacedToken {
  readonly token: ReaderToken;
  readonly index: number;
}

/**
 * Groups that are longer than a whole line fall apart, so that large type never runs out of the page. The
 * pieces of a word still look up the whole word.
 */
export function breakWideWords(
  groups: readonly (readonly PlacedToken[])[],
  charactersPerLine: number,
): (readonly PlacedToken[])[] {
  return groups.flatMap((group) =>
    groupLength(group) > charactersPerLine ? breakGroup(group, charactersPerLine) : [group],
  );
}

export function groupLength(group: readonly PlacedToken[]): number {
  return group.reduce((sum, { token }) => sum + token.text.length, 0);
}

/** A run of kanji under one reading, or a single character with what clings to it. */
interface Unit extends PlacedToken {
  readonly part: RubySegment;
}

function breakGroup(group: readonly PlacedToken[], charactersPerLine: number): PlacedToken[][] {
  const lines: Unit[][] = [];
  let line: Unit[] = [];
  for (const unit of group.flatMap(unitsOf)) {
    if (lengthOf(line) + lengthOf([unit]) > charactersPerLine) {
      const head = headOfNextLine(line, unit);
      if (head > 0) {
        lines.push(line.slice(0, head));
        line = line.slice(head);
      }
    }
    line.push(unit);
  }
  return [...lines, line].map(joinUnits);
}

/** Where the line ends: before the unit, or earlier where that would part a mark from its text. */
function headOfNextLine(line: readonly Unit[], unit: Unit): number {
  const textAt = (index: number) => (line[index] ?? unit).part.text;
  let head = line.length;
  while (head > 0 && (clingsToText(textAt(head)) || isOpeningMark(textAt(head - 1)))) head--;
  return head;
}

const lengthOf = (units: readonly Unit[]) => units.reduce((sum, { part }) => sum + part.text.length, 0);

function unitsOf(placed: PlacedToken): Unit[] {
  return placed.token.word.ruby.flatMap(({ text, reading }) =>
    reading
      ? [{ ...placed, part: { text, reading } }]
      : Array.from(text, (character) => ({ ...placed, part: { text: character } })),
  );
}

/** The units of one line, those of one word joined again. */
function joinUnits(units: readonly Unit[]): PlacedToken[] {
  const pieces: { placed: PlacedToken; parts: RubySegment[] }[] = [];
  for (const { part, ...placed } of units) {
    const last = pieces.at(-1);
    if (last?.placed.index === placed.index) last.parts.push(part);
    else pieces.push({ placed, parts: [part] });
  }
  return pieces.map(({ placed: { token, index }, parts }) => {
    const text = parts.map((part) => part.text).join('');
    const reading = parts.map((part) => part.reading ?? part.text).join('');
    const romaji = token.word.romaji && readingToRomaji(reading);
    return { index, token: { ...token, text, word: { ...token.word, ruby: parts, romaji } } };
  });
}
