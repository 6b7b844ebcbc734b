/** Whether a text may be the meaning of a word: it has letters, and none of them Japanese. */
export function canSearchByMeaning(query: string): boolean {
  const text = query.trim();
  return text.length >= 2 && /\p{L}/u.test(text) && !JAPANESE.test(text);
}

const JAPANESE = /[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;
