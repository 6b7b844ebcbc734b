import { hasKanji, isKanaOnly, toHiragana } from '../kana/kana-text';

/** How the dictionary form of an inflected token is read, in hiragana; empty when that can't be told. */
export function lemmaReadingOf(token: {
  readonly surface: string;
  readonly reading: string;
  readonly lemma?: string;
  readonly conjugationType?: string;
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

  if (isKanaOnly(surface)) return readKanaForm(toHiragana(surface), lemma, token.conjugationType);
  const stem = commonPrefixLength(surface, lemma);
  const ending = toHiragana(surface.slice(stem));
  const lemmaEnding = toHiragana(lemma.slice(stem));
  if (hasKanji(ending) || hasKanji(lemmaEnding) || !reading.endsWith(ending)) return '';
  return reading.slice(0, reading.length - ending.length) + lemmaEnding;
}

/** In kana alone nothing parts the stem from its ending: たべ is 食べる, and かい 買う. */
function readKanaForm(form: string, lemma: string, conjugationType = ''): string {
  const [ending = ''] = /[^\p{Script=Han}々]*$/u.exec(lemma) ?? [];
  if (ending === '') return toWholeNumber(form);
  if (ending.endsWith('い')) return form.replace(/(?:く|かっ|けれ|かろ|い)?$/, 'い');
  if (conjugationType.startsWith('一段')) {
    const [, stem = ''] = new RegExp(`^(.+?${ending.slice(0, -1)})[るれろよ]?$`).exec(form) ?? [];
    return stem && `${stem}る`;
  }
  const isGodan = conjugationType.startsWith('五段') || /[うくぐすつぬぶむ]$/.test(ending);
  // The もっ of 持ってくる is no もる.
  const stem = form.slice(0, -1);
  return isGodan && stem.endsWith(toHiragana(ending).slice(0, -1)) ? stem + ending.slice(-1) : '';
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
