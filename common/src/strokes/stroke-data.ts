/** How one character is written. */
export interface StrokeData {
  v: 1;
  c: string;
  /** One SVG path a stroke, in writing order. */
  s: string[];
  /** Where the number of each stroke stands. */
  n: ([x: number, y: number] | null)[];
}

const KANJIVG_RELEASE = '20260714';
/** The folder of the stroke files, on the server and on the device. */
export const STROKE_DATA_VERSION = `kanjivg-${KANJIVG_RELEASE}`;
/** The side of the square in which the paths lie. */
export const STROKE_VIEWBOX_SIZE = 109;

export const canHaveStrokeData = (text: string): boolean =>
  /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}々〆ー]$/u.test(text);

export function strokeDataFileName(character: string): string {
  const code = character.codePointAt(0);
  if (code === undefined) throw new Error('A character is required.');
  return `${code.toString(16).padStart(5, '0')}.json`;
}

export const strokeDataPath = (character: string): string =>
  `/strokes/${STROKE_DATA_VERSION}/${strokeDataFileName(character)}`;

/** Null unless the text is the whole record of that character. */
export function parseStrokeText(text: string, character: string): StrokeData | null {
  try {
    const data: unknown = JSON.parse(text);
    return isStrokeData(data) && data.c === character ? data : null;
  } catch {
    return null;
  }
}

export function isStrokeData(value: unknown): value is StrokeData {
  if (typeof value !== 'object' || value === null) return false;
  const { v, c, s, n } = value as Partial<Record<keyof StrokeData, unknown>>;
  return (
    v === 1 &&
    typeof c === 'string' &&
    Array.isArray(s) &&
    s.length > 0 &&
    s.every((path) => typeof path === 'string') &&
    Array.isArray(n) &&
    n.length === s.length
  );
}
