import { romajiToHiragana, toHiragana } from '@wendle/common';

/** After which kana a vowel only makes the one before longer. */
const LONG_VOWELS: readonly [before: string, vowels: string][] = [
  ['あかさたなはまやらわがざだばぱゃぁ', 'あ'],
  ['いきしちにひみりぎじぢびぴぃ', 'い'],
  ['うくすつぬふむゆるぐずづぶぷゅぅゔ', 'う'],
  ['えけせてねへめれげぜでべぺぇ', 'え'],
  ['おこそとのほもよろごぞどぼぽょぉ', 'おう'],
];

const LONG = new RegExp(LONG_VOWELS.map(([before, vowels]) => `[${before}][${vowels}ー]`).join('|'), 'g');

/**
 * What a word sounds like when long vowels don't count, since people write Tokyo, Tōkyō and Toukyou: こんにちは is
 * said with わ, too.
 */
export const soundKey = (reading: string): string =>
  spellAsTyped(reading)
    .replace(LONG, (long) => long.charAt(0))
    .replace(/(?<=..)は$/, 'わ');

/** Romaji don't tell the n of きんようび from that of にょ. */
export const soundKeys = (reading: string): string[] => [...new Set([reading, joinN(reading)].map(soundKey))];

const joinN = (reading: string): string =>
  toHiragana(reading)
    .replace(/ん([あいうえお])/g, (_, vowel: string) => 'なにぬねの'['あいうえお'.indexOf(vowel)] ?? '')
    .replace(/ん([やゆよ])/g, (_, next: string) => `に${'ゃゅょ'['やゆよ'.indexOf(next)]}`);

/** What romaji make of it, which have one zu for ず and づ, one ti for ち and ティ, and two o for コー. */
export const spellAsTyped = (reading: string): string =>
  toHiragana(reading)
    .replace(/づ/g, 'ず')
    .replace(/(?<=.)ぢ|でぃ/g, 'じ')
    .replace(/てぃ/g, 'ち')
    .replace(
      /(?<=(.))ー/g,
      (mark, last: string) => LONG_VOWELS.find(([before]) => before.includes(last))?.[1].charAt(0) ?? mark,
    );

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
