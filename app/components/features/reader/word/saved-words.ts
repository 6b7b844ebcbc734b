/** The form in which saved words are compared. */
export function normalizeSavedText(text: string): string {
  return text.trim().toLocaleLowerCase();
}

/**
 * The saved words that concern a text, one a line: those that it contains or that equal one of its lemmas.
 * The key changes only when they do.
 */
export function savedWordsKey(
  text: string,
  savedWords: Iterable<string>,
  lemmas: Iterable<string> = [],
): string {
  const normalizedText = normalizeSavedText(text);
  const normalizedLemmas = new Set(Array.from(lemmas, normalizeSavedText));
  return Array.from(savedWords)
    .filter((savedWord) => {
      const word = normalizeSavedText(savedWord);
      return word !== '' && (normalizedText.includes(word) || normalizedLemmas.has(word));
    })
    .sort()
    .join('\n');
}
