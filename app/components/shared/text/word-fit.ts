/** A word that fills its line to the last point may break. */
const SLACK = 1;

export interface WordRoom {
  width: number;
  fontScale: number;
}

/** The largest letters in which a Japanese word stands on one line. */
export const largestFit = (word: string, { width, fontScale }: WordRoom): number =>
  Math.floor((width - SLACK) / (Array.from(word).length * fontScale));
