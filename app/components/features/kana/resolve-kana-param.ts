import { findKanaEntry, type KanaEntry } from '@wendle/common';

/** Addresses from elsewhere may have been encoded twice. */
const MAX_ENCODINGS = 2;
const PERCENT_ESCAPE = /%[\da-f]{2}/i;

/** The kana that a page's address names. */
export function resolveKanaParam(parameter: string | string[] | undefined): KanaEntry | null {
  let text = (Array.isArray(parameter) ? parameter[0] : parameter) ?? '';
  for (let round = 0; round < MAX_ENCODINGS && PERCENT_ESCAPE.test(text); round++) {
    try {
      text = decodeURIComponent(text);
    } catch {
      return null;
    }
  }
  return findKanaEntry(text);
}
