import { toKatakana } from '@wendle/common';
import { toRomaji } from 'wanakana';

/** A reading in Latin letters, long vowels written twice: コーヒー is koohii. */
export function readingToRomaji(reading: string): string {
  let text = toKatakana(reading);
  for (const [katakana, romaji] of EXTENDED_KATAKANA) text = text.replaceAll(katakana, romaji);
  return toRomaji(text).replace(/([aeiou])-/g, '$1$1');
}

/** Sounds of loanwords, which the converter would spell kana by kana. ヴ follows its own combinations. */
const EXTENDED_KATAKANA = [
  ['ファ', 'fa'],
  ['フィ', 'fi'],
  ['フェ', 'fe'],
  ['フォ', 'fo'],
  ['ティ', 'ti'],
  ['ディ', 'di'],
  ['トゥ', 'tu'],
  ['ドゥ', 'du'],
  ['ウィ', 'wi'],
  ['ウェ', 'we'],
  ['ウォ', 'wo'],
  ['ヴァ', 'va'],
  ['ヴィ', 'vi'],
  ['ヴェ', 've'],
  ['ヴォ', 'vo'],
  ['ヴ', 'vu'],
  ['シェ', 'she'],
  ['ジェ', 'je'],
  ['チェ', 'che'],
  ['ツァ', 'tsa'],
] as const;
