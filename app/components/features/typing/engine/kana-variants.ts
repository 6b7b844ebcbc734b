import { toHiragana } from '@wendle/common';

/** On a phone's kana keys the marks and the small forms come after the plain kana: か, then が. */
const VARIANTS = `
かが きぎ くぐ けげ こご さざ しじ すず せぜ そぞ ただ ちぢ つっづ てで とど
はばぱ ひびぴ ふぶぷ へべぺ ほぼぽ あぁ いぃ うぅゔ えぇ おぉ やゃ ゆゅ よょ わゎ`
  .trim()
  .split(/\s+/);

/** What a kana just typed can still become with the next key. */
export function kanaVariants(kana: string): string[] {
  const typed = toHiragana(kana);
  const family = typed === '' ? '' : (VARIANTS.find((variants) => variants.includes(typed)) ?? '');
  return Array.from(family).filter((other) => other !== typed);
}
