export { toHiragana as katakanaToHiragana } from '../kana/kana-text';

export function containsKanji(text: string): boolean {
  return /[\p{Script=Han}々〆ヶ]/u.test(text);
}

/** The repetition and closing marks stand for kanji but are none. */
export function isKanjiCharacter(text: string): boolean {
  return /^(?![々〆])\p{Script=Han}$/u.test(text.trim());
}

export function isKanaText(text: string): boolean {
  return /^[\p{Script=Hiragana}\p{Script=Katakana}ー・゛゜]+$/u.test(text.trim());
}

export function containsHiragana(text: string): boolean {
  return /\p{Script=Hiragana}/u.test(text);
}

export function containsKatakana(text: string): boolean {
  return /\p{Script=Katakana}/u.test(text);
}

export function containsJapanese(text: string): boolean {
  return containsKanji(text) || containsHiragana(text) || containsKatakana(text);
}

/** A number with its counter, such as 3人 or １０分: readable, but no word of its own. */
export function isCountedNumberText(text: string): boolean {
  return /^[0-9０-９]+[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー]{1,2}$/u.test(text.trim());
}

/** Whether the text can be a dictionary entry. */
export function isJapaneseEntryText(text: string): boolean {
  const entry = text.trim();
  return ENTRY_CHARACTERS.test(entry) && containsJapanese(entry) && !isCountedNumberText(entry);
}

const ENTRY_CHARACTERS =
  /^[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}ー々〆ヶ・A-Za-z0-9Ａ-Ｚａ-ｚ０-９]+$/u;
