import { type PrimaryLanguageCode, toHiragana } from '@wendle/common';
import type { Topic } from './topics';

/** Topics whose name holds the text, in Japanese, English or the language asked for; then those with that word. */
export function searchTopics(topics: readonly Topic[], text: string, language: PrimaryLanguageCode): Topic[] {
  const asked = text.toLowerCase();
  if (asked === '') return [];
  const named = topics.filter(({ source: { nameJa, nameReading, translations } }) =>
    [nameJa, nameReading, translations.en?.name, translations[language]?.name].some((name) =>
      name?.toLowerCase().includes(asked),
    ),
  );
  const withWord = topics.filter(({ words }) =>
    words.some((word) => word.text === text || word.reading.reading === toHiragana(text)),
  );
  return [...new Set([...named, ...withWord])];
}
