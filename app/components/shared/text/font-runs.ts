export type FontFace = 'latin' | 'cjk' | 'hangul';

/** A run of text that is set in one face. */
export interface FontRun {
  text: string;
  face: FontFace;
  latin: boolean;
}

/** The characters that the rounded Latin face can draw. */
const LATIN =
  /[\u0300-\u0304\u0306-\u0308\u030A-\u030C\u0327\u0328\u0020-\u007E\u00A0-\u00AC\u00AE-\u00FF\u0131\u0141\u0142\u0152\u0153\u0160\u0161\u0178\u017D\u017E\u0192\u02C6\u02C7\u02D8-\u02DD\u2013\u2014\u2018-\u201A\u201C-\u201E\u2020-\u2022\u2026\u2030\u2039\u203A\u2044\u20AC\u2122\u2212]/;
const HANGUL = /[\u1100-\u11FF\u3130-\u318F\uA960-\uA97F\uAC00-\uD7FF\uFFA0-\uFFDC]/;
const BLANK = /[\s\u0085\u2060]/;
/** Kana, kanji and their marks: what nearly every word of the reader is made of. */
const ALL_JAPANESE = /^[\u3000-\u30FF\u3400-\u9FFF]+$/;

/** Whitespace stays in the run before it, and so does the mark that forbids a line break. */
export function splitFontRuns(text: string): FontRun[] {
  if (ALL_JAPANESE.test(text)) return [{ text, face: 'cjk', latin: false }];
  const runs: FontRun[] = [];
  let last: FontRun | undefined;
  for (const character of text) {
    const face = last && BLANK.test(character) ? last.face : fontFaceOf(character);
    if (last?.face === face) {
      last.text += character;
    } else {
      last = { text: character, face, latin: face === 'latin' };
      runs.push(last);
    }
  }
  return runs;
}

/** The face of the text as a whole, in which the other runs nest. */
export function outerFontFace(runs: readonly FontRun[]): FontFace {
  const [first] = runs;
  if (first && runs.length === 1) return first.face;
  const faces = runs.map((run) => run.face);
  return !faces.includes('cjk') && faces.includes('hangul') ? 'hangul' : 'cjk';
}

function fontFaceOf(character: string): FontFace {
  if (LATIN.test(character)) return 'latin';
  return HANGUL.test(character) ? 'hangul' : 'cjk';
}
