import { CONTENT_TRANSLATION_LANGUAGE_CODES, type PrimaryLanguageCode } from '@wendle/common';
import type { Content } from '../content/load-content';
import type { StoryKeyWord } from '../content/story';
import type { Dictionary } from './dictionary';
import { meaningOf } from './entry';

/** What the story's author says of the word, else the dictionary: in the learner's language before English. */
export function keyWordMeaning(
  { text, reading, meaning }: StoryKeyWord,
  dictionary: Dictionary,
  language: PrimaryLanguageCode,
): { text: string; language: PrimaryLanguageCode } {
  if (meaning[language]) return { text: meaning[language], language };
  const known = dictionary.meet(text, { reading })?.known;
  const listed = known && meaningOf(known, language);
  return listed && (listed.language === language || !meaning.en)
    ? listed
    : { text: meaning.en, language: 'en' };
}

/** The error tells of the first key word that neither its story nor the dictionary explains in every language. */
export async function checkKeyWords(
  { stories }: Pick<Content, 'stories'>,
  dictionary: Dictionary,
): Promise<void> {
  for (const { id, versions } of stories) {
    for (const word of versions.flatMap(({ keyWords }) => keyWords)) {
      const missing = CONTENT_TRANSLATION_LANGUAGE_CODES.filter((language) => {
        const meaning = keyWordMeaning(word, dictionary, language);
        return meaning.language !== language || meaning.text === '';
      });
      if (missing.length === 0) continue;
      throw new Error(
        `stories/${id}.txt: the dictionary doesn't explain "${word.text}" in ${missing.join(', ')}`,
      );
    }
  }
}
