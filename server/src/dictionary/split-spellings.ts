import type { Meanings } from './meanings';
import type { ListedWord } from './word-list';

/** Word lists make one word of 早い and 速い; learners, who are told that they differ, find one word for each. */
export function splitSpellings(word: ListedWord, meanings: Meanings): ListedWord[] {
  const explained = word.forms.map((form) => meanings.ofSpelling(form, word.reading)?.en);
  const usual = explained.find(Boolean);
  const different = new Set(explained.map((meaning) => meaning ?? usual));
  if (different.size < 2) return [word];
  return [...different].flatMap((meaning) => {
    const [form, ...others] = word.forms.filter((_, index) => (explained[index] ?? usual) === meaning);
    return form ? { ...word, forms: [form, ...others] } : [];
  });
}
