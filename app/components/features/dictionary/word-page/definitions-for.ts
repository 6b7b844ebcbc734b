import type { PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyPronunciation } from '@wendle/common/contract';

/** The meanings in the learner's language, else in English, else in any. */
export function definitionsFor(
  { definitions, definitionEn }: Pick<VocabularyPronunciation, 'definitions' | 'definitionEn'>,
  language: PrimaryLanguageCode,
): readonly string[] {
  const lists = [definitions[language], definitions.en, ...Object.values(definitions)];
  return lists.find((list) => list && list.length > 0) ?? (definitionEn === '' ? [] : [definitionEn]);
}
