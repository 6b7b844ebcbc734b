import { toHiragana } from '../../kana/kana-text';
import { containsKatakana } from '../../text/japanese-text';

/** Small kana that join the one before them into one sound, in hiragana. */
export const SMALL_KANA_FOLLOWERS: ReadonlySet<string> = new Set([...'ゃゅょぁぃぅぇぉゎ']);

/**
 * Patterns for a search over stored readings: one with the kana before another sound, one with it at the end. They
 * take the kana as it stands, so it must come from the chart, never from a caller.
 */
export function kanaReadingGlobs(kana: string): { followed: string; end: string } {
  const joined = containsKatakana(kana) ? 'ャュョァィゥェォ' : 'ゃゅょぁぃぅぇぉ';
  return { followed: `*${kana}[^${joined}]*`, end: `*${kana}` };
}

/** Whether a reading holds the kana as a sound of its own: きゃく holds no き. */
export function readingUsesKana(reading: string, kana: string): boolean {
  const [text, sought] = [toPlainHiragana(reading), toPlainHiragana(kana)];
  if (sought === '') return false;
  for (let place = text.indexOf(sought); place !== -1; place = text.indexOf(sought, place + 1)) {
    if (standsAlone(text, place + sought.length)) return true;
  }
  return false;
}

export function readingStartsWithKana(reading: string, kana: string): boolean {
  const [text, sought] = [toPlainHiragana(reading), toPlainHiragana(kana)];
  return sought !== '' && text.startsWith(sought) && standsAlone(text, sought.length);
}

const toPlainHiragana = (text: string): string => toHiragana(text.normalize('NFC'));

const standsAlone = (text: string, end: number): boolean =>
  !SMALL_KANA_FOLLOWERS.has(String.fromCodePoint(text.codePointAt(end) ?? 0));
