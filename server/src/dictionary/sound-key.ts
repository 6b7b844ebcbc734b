import { romajiToHiragana, toHiragana } from '@wendle/common';

/**
 * What a word sounds like when long vowels don't count, since people write Tokyo, Tōkyō and Toukyou: こんにちは is
 * said with わ, too.
 */
export const soundKey = (reading: string): string =>
  toHiragana(reading)
    .replace(/([おこそとのほもよろごぞどぼぽょ])[うお]/g, '$1')
    .replace(/([うくすつぬふむゆるぐずづぶぷゅ])う/g, '$1')
    .replace(/ー/g, '')
    .replace(/づ/g, 'ず')
    .replace(/ぢ/g, 'じ')
    .replace(/(?<=..)は$/, 'わ');

/**
 * Long vowels are looked for as one, as in "kohi" and "okasan", or as two, as in "koohii". Romaji don't tell the n of
 * きんようび from that of にょ.
 */
export const soundKeys = (reading: string): string[] => {
  const spoken = toHiragana(reading);
  const typed = spellAsTyped(spoken);
  // Most are the same, and making a key takes longer than telling that.
  const spellings = new Set([spoken, typed, typed.replace(LONG, ''), joinN(spoken)]);
  return [...new Set([...spellings].map(soundKey))];
};

const joinN = (spoken: string): string =>
  spoken
    .replace(/ん([あいうえお])/g, (_, vowel: string) => 'なにぬねの'['あいうえお'.indexOf(vowel)] ?? '')
    .replace(/ん([やゆよ])/g, (_, next: string) => `に${'ゃゅょ'['やゆよ'.indexOf(next)]}`);

/** What romaji make of it, which have one zu for ず and づ, one ti for ち and ティ, and o for を and the ー of コー. */
export const spellAsTyped = (reading: string): string =>
  withoutBars(toHiragana(reading))
    .replace(/づ/g, 'ず')
    .replace(/(?<=.)を/g, 'お')
    .replace(/(?<=.)ぢ|でぃ/g, 'じ')
    .replace(/てぃ/g, 'ち');

const withoutBars = (spoken: string): string =>
  spoken.includes('ー')
    ? LONG_VOWELS.reduce((text, [before, vowel]) => text.replace(before, vowel), spoken)
    : spoken;

const LONG_VOWELS: readonly [before: RegExp, vowel: string][] = [
  [/(?<=[あかさたなはまやらわがざだばぱゃぁ])ー/g, 'あ'],
  [/(?<=[いきしちにひみりぎじぢびぴぃ])ー/g, 'い'],
  [/(?<=[うくすつぬふむゆるぐずづぶぷゅぅゔ])ー/g, 'う'],
  [/(?<=[えけせてねへめれげぜでべぺぇ])ー/g, 'え'],
  [/(?<=[おこそとのほもよろごぞどぼぽょぉ])ー/g, 'お'],
];

const LONG = new RegExp(LONG_VOWELS.map(([{ source }, vowel]) => source.replace('ー', vowel)).join('|'), 'g');

/** The kana of romaji as people write them: gakkō, shimbun, matcha. Null for other texts. */
export function looseRomajiToHiragana(text: string): string | null {
  const plain = text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/m(?=[bmp])/g, 'n')
    .replace(/tch/g, 'cch');
  return romajiToHiragana(plain);
}
