import { isSameKanaReading, lemmaReadingOf, type PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyExample } from '@wendle/common/contract';
import type { ExampleSentence } from '../content/example-sentences';

const MOST_EXAMPLES = 6;
/** Longer ones bury the word. */
const LONGEST_EXAMPLE = 70;

/** Sentences of the library that use the word in any form, short ones of easy stories first. */
export function findExamples(
  sentences: readonly ExampleSentence[],
  word: string,
  language: PrimaryLanguageCode,
  reading?: string,
): VocabularyExample[] {
  return sentences
    .filter(({ textJa }) => textJa.length <= LONGEST_EXAMPLE)
    .flatMap(({ id, textJa, tokens, translation }) => {
      const token = tokens.find(({ surface, lemma = surface }) => lemma === word || surface === word);
      if (!token && !(word.length > 1 && textJa.includes(word))) return [];
      const read = token && (token.surface === word ? token.reading : lemmaReadingOf(token));
      if (reading && read && !isSameKanaReading(reading, read)) return [];
      return { id, textJa, tokens, translationEn: translation[language], ...(read && { reading: read }) };
    })
    .slice(0, MOST_EXAMPLES);
}
