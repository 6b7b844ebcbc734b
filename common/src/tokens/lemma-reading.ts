import { hasKanji, isKanaOnly, toHiragana } from '../kana/kana-text';

/** How the dictionary form of an inflected token is read, in hiragana; empty when that can't be told. */
export function lemmaReadingOf(token: {
  readonly surface: string;
  readonly reading: string;
  readonly lemma?: string;
}): string {
  const { surface, lemma = surface } = token;
  const reading = toHiragana(token.reading);
  if (lemma === surface) return isKanaOnly(surface) ? reading : toWholeNumber(reading);
  if (isKanaOnly(lemma)) return toHiragana(lemma);
  // The stem's own sound changes: き in 来た, こ in 来ない.
  if (/[来來]る$/.test(lemma)) {
    const changed = 1 + surface.slice(lemma.length - 1).length;
    return `${reading.slice(0, -changed)}くる`;
  }

  const stem = commonPrefixLength(surface, lemma);
  const ending = toHiragana(surface.slice(stem));
  const lemmaEnding = toHiragana(lemma.slice(stem));
  if (hasKanji(ending) || hasKanji(lemmaEnding) || !reading.endsWith(ending)) return '';
  return reading.slice(0, reading.length - ending.length) + lemmaEnding;
}

/** Before many counters a number is cut short: 五十 is ごじゅう, though 五十分 begins with ごじゅっ. */
const toWholeNumber = (reading: string): string =>
  reading.replace(
    /([ゅゃいはろ])っ$/,
    (_, sound: string) => sound + 'うくちちく'['ゅゃいはろ'.indexOf(sound)],
  );

function commonPrefixLength(a: string, b: string): number {
  let length = 0;
  while (length < a.length && a[length] === b[length]) length++;
  return length;
}
