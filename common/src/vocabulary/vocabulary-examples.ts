import { isSameKanaReading } from '../text/lookup-keys';

/** An example sentence, as far as these rules read it. */
type Example = {
  readonly textJa: string;
  /** The reading of the headword that the sentence shows. */
  readonly reading?: string | null;
  /** By language code. */
  readonly translation: Readonly<Partial<Record<string, string>>>;
};

/** What does not count when two example sentences are compared. */
export const VOCABULARY_EXAMPLE_SPACING = ' \t\n\r\v\f\u00A0\u3000';

export function vocabularyExampleKey(text: string): string {
  return Array.from(text)
    .filter((character) => !VOCABULARY_EXAMPLE_SPACING.includes(character))
    .join('');
}

/** Keeps the first of equal sentences; the others fill the translations that it lacks. */
export function deduplicateVocabularyExamples<T extends Pick<Example, 'textJa' | 'translation'>>(
  examples: readonly T[],
): T[] {
  const kept = new Map<string, T>();
  for (const example of examples) {
    const key = vocabularyExampleKey(example.textJa);
    if (!key) continue;
    const first = kept.get(key);
    kept.set(key, first ? fillTranslations(first, example) : example);
  }
  return [...kept.values()];
}

/** The sentences that show one reading of a word; those that name no reading on request. */
export function examplesForReading<T extends Pick<Example, 'reading'>>(
  examples: readonly T[],
  reading: string | null | undefined,
  includeUnmarked: boolean,
): T[] {
  return examples.filter((example) =>
    example.reading ? Boolean(reading) && isSameKanaReading(example.reading, reading ?? '') : includeUnmarked,
  );
}

/** Whether the sentence holds the word, if need be in an inflected form. */
export function exampleUsesTarget(text: string, target: string): boolean {
  const sentence = vocabularyExampleKey(text);
  if (sentence.includes(target)) return true;
  const stem = target.replace(/\p{Script=Hiragana}+$/u, '');
  if (stem !== target && /\p{Script=Han}/u.test(stem)) return sentence.includes(stem);
  const characters = Array.from(target);
  return characters.length >= 3 && sentence.includes(characters.slice(0, -1).join(''));
}

function fillTranslations<T extends Pick<Example, 'translation'>>(first: T, later: T): T {
  const missing = Object.entries(later.translation).filter(
    ([language, text]) => text?.trim() && !first.translation[language]?.trim(),
  );
  return missing.length > 0
    ? { ...first, translation: { ...first.translation, ...Object.fromEntries(missing) } }
    : first;
}
