import { KANA_CURATED_EXAMPLES } from '@wendle/common';
import type { Content } from '../content/load-content';
import { type Translations, translate } from '../content/translations';

/** Meanings that people wrote in every language: the stories' key words, and the words that show the kana. */
export function readWrittenMeanings({ stories }: Content): Map<string, Translations> {
  const keyWords = stories
    .flatMap(({ versions }) => versions.flatMap((version) => version.keyWords))
    .map(({ text, meaning }) => [text, meaning] as const);
  const kanaWords = [...KANA_CURATED_EXAMPLES.values()]
    .flat()
    .map((word) => [word.word, translate((language) => word[language])] as const);
  return new Map([...keyWords, ...kanaWords]);
}
