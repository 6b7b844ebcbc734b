/** Many texts laid end to end, so that one pass finds all that hold a piece. */
export interface TextIndex {
  /** The numbers of the texts that hold the piece, in their order. */
  find(piece: string): number[];
}

export function createTextIndex(texts: readonly string[]): TextIndex {
  const whole = `${BORDER}${texts.join(BORDER)}${BORDER}`;
  // Where each text begins, and where the next one would.
  const starts = new Uint32Array(texts.length + 1);
  let start = 1;
  for (const [number, text] of texts.entries()) {
    starts[number] = start;
    start += text.length + 1;
  }
  starts[texts.length] = start;

  const count = texts.length;
  return {
    find(piece) {
      if (piece === '') return Array.from({ length: count }, (_, number) => number);
      const found: number[] = [];
      let place = whole.indexOf(piece);
      while (place >= 0) {
        const number = textAt(starts, place);
        found.push(number);
        place = whole.indexOf(piece, (starts[number + 1] ?? whole.length) - 1);
      }
      return found;
    },
  };
}

/** No text holds it. A piece may begin or end with it, to stand at a text's own beginning or end. */
export const BORDER = '\n';

/** The last text that begins at the place, or at its border, or before. */
function textAt(starts: Uint32Array, place: number): number {
  let low = 0;
  let high = starts.length - 2;
  while (low < high) {
    const middle = (low + high + 1) >> 1;
    if ((starts[middle] ?? 0) - 1 <= place) low = middle;
    else high = middle - 1;
  }
  return low;
}
