/** One kana, as furigana and the kana chart count them: the counters ヵ and ヶ are read like kanji. */
export function isKanaCharacter(text: string): boolean {
  return /^(?![ヵヶ])[\p{Script=Hiragana}\p{Script=Katakana}ー]$/u.test(text);
}

export function isKanaOnly(text: string): boolean {
  return /^[\p{Script=Hiragana}\p{Script=Katakana}ー・]+$/u.test(text);
}

/** Whether anything in the text can carry furigana, the counters ヵ and ヶ included. */
export function hasKanji(text: string): boolean {
  return /[\p{Script=Han}々〆ヵヶ]/u.test(text);
}

/** Only ァ to ヴ have a hiragana partner; the long-vowel mark and everything else stay. */
export function toHiragana(text: string): string {
  return text.replace(/[ァ-ヴ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - SCRIPT_DISTANCE));
}

export function toKatakana(text: string): string {
  return text.replace(/[ぁ-ゔ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) + SCRIPT_DISTANCE));
}

/** From a hiragana to the katakana of the same sound. */
const SCRIPT_DISTANCE = 0x60;
