/*
 * Checks how a text splits into runs by script, and which face the text as a whole then takes.
 */
import { expect, test } from 'vitest';
import { outerFontFace, splitFontRuns } from './font-runs';

// With several runs, any cjk run decides the outer face, even after Hangul, and so does a mix
// without Hangul. A blank joins the run before it; a leading one has none, so a space counts as
// latin and a line break as cjk.
test.each([
  ['read 読書', 'latin:read |cjk:読書', 'cjk'],
  ['読書 read', 'cjk:読書 |latin:read', 'cjk'],
  ['한국 말 read', 'hangul:한국 말 |latin:read', 'hangul'],
  ['읽기 読', 'hangul:읽기 |cjk:読', 'cjk'],
  ['Café — “don’t”', 'latin:Café — “don’t”', 'latin'],
  ['\n読\u3000read', 'cjk:\n読\u3000|latin:read', 'cjk'],
  [' 読', 'latin: |cjk:読', 'cjk'],
  ['go 🎌!', 'latin:go |cjk:🎌|latin:!', 'cjk'],
  ['a\u00ADb', 'latin:a|cjk:\u00AD|latin:b', 'cjk'],
  ['', '', 'cjk'],
])('%j splits into its scripts', (text, expectedRuns, outerFace) => {
  const runs = splitFontRuns(text);
  expect(runs.map((run) => `${run.face}:${run.text}`).join('|')).toBe(expectedRuns);
  expect(outerFontFace(runs)).toBe(outerFace);
});
