const FULL_SIZE_CHARACTERS = 4;

const looks = {
  framed: { size: 52, smallest: 28, step: 6, line: 1.45 },
  bare: { size: 64, smallest: 36, step: 7, line: 1.4 },
};

/** Long words are written smaller. */
export function wordSize(word: string, bare: boolean): { fontSize: number; lineHeight: number } {
  const { size, smallest, step, line } = bare ? looks.bare : looks.framed;
  const excess = Math.max(0, Array.from(word).length - FULL_SIZE_CHARACTERS);
  const fontSize = Math.max(smallest, size - step * excess);
  return { fontSize, lineHeight: Math.ceil(fontSize * line) };
}
