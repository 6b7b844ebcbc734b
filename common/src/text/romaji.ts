import { isRomaji, toHiragana as romajiToKana } from 'wanakana';
import { containsHiragana, containsKanji, containsKatakana } from './japanese-text';

/** Null for a text that is no romaji or turns into kana only in part. */
export function romajiToHiragana(text: string): string | null {
  const romaji = text.trim().toLowerCase();
  if (!/^[a-z'\s-]+$/.test(romaji) || !isRomaji(romaji)) return null;
  const kana = romajiToKana(romaji.replace(/\s/g, ''), { IMEMode: false });
  return /^[\p{Script=Hiragana}ー]+$/u.test(kana) ? kana : null;
}

export type JapaneseQueryScript = 'kanji' | 'kana' | 'romaji' | 'other';

export function detectJapaneseQueryScript(text: string): JapaneseQueryScript {
  if (containsKanji(text)) return 'kanji';
  if (containsHiragana(text) || containsKatakana(text)) return 'kana';
  return romajiToHiragana(text) ? 'romaji' : 'other';
}
