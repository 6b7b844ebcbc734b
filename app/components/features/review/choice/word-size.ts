const FULL_SIZE_CHARACTERS = 4;
/** What is still too long for its line at this size takes two. */
const SMALLEST_TO_FIT = 20;
/** A word that fills its line to the last point may break. */
const SLACK = 1;

const looks = {
  framed: { size: 52, smallest: 28, step: 6, line: 1.45 },
  bare: { size: 64, smallest: 36, step: 7, line: 1.4 },
};

interface Room {
  width: number;
  fontScale: number;
}

/** Long words are written smaller, and so is what would break in a narrow place. */
export function wordSize(
  word: string,
  bare: boolean,
  { width, fontScale }: Room,
): { fontSize: number; lineHeight: number } {
  const { size, smallest, step, line } = bare ? looks.bare : looks.framed;
  const { length } = Array.from(word);
  const wished = Math.max(smallest, size - step * Math.max(0, length - FULL_SIZE_CHARACTERS));
  const fitting = Math.floor((width - SLACK) / (length * fontScale));
  const fontSize = Math.min(wished, Math.max(SMALLEST_TO_FIT, fitting));
  return { fontSize, lineHeight: Math.ceil(fontSize * line) };
}
