import { largestFit, type WordRoom } from '@/components/shared/text/word-fit';

const FULL_SIZE_CHARACTERS = 4;
/** What is still too long for its line at this size takes two. */
const SMALLEST_TO_FIT = 20;

const looks = {
  framed: { size: 52, smallest: 28, step: 6, line: 1.45 },
  bare: { size: 64, smallest: 36, step: 7, line: 1.4 },
};

/** Long words are written smaller, and so is what would break in a narrow place. */
export function wordSize(
  word: string,
  bare: boolean,
  room: WordRoom,
): { fontSize: number; lineHeight: number } {
  const { size, smallest, step, line } = bare ? looks.bare : looks.framed;
  const { length } = Array.from(word);
  const wished = Math.max(smallest, size - step * Math.max(0, length - FULL_SIZE_CHARACTERS));
  const fontSize = Math.min(wished, Math.max(SMALLEST_TO_FIT, largestFit(word, room)));
  return { fontSize, lineHeight: Math.ceil(fontSize * line) };
}
