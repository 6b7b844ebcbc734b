/** The words alone, in one spelling of each character: without white space, punctuation and symbols. */
export function bareText(text: string): string {
  return removePunctuation(text.normalize('NFKC'));
}

export function removePunctuation(text: string): string {
  return text.replace(/[\s\p{P}\p{S}]+/gu, '');
}
