import type { PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyDetail } from '@wendle/common/contract';

export interface ReadingMeanings {
  reading: string;
  meanings: string[];
}

/** What else a word means, one list a reading, without the meaning that is shown already. */
export function furtherMeanings(
  detail: VocabularyDetail | undefined,
  language: PrimaryLanguageCode,
  shown: string,
): ReadingMeanings[] {
  return (detail?.pronunciations ?? []).flatMap(({ reading, definitions }) => {
    const lists = [definitions[language], definitions.en, ...Object.values(definitions)];
    const known = lists.find((list) => list && list.length > 0) ?? [];
    const meanings = known.filter((meaning) => meaning !== '' && !repeats(meaning, shown));
    return meanings.length > 0 ? [{ reading, meanings }] : [];
  });
}

/** What is shown first may be the beginning of a longer list of the same sense. */
const repeats = (meaning: string, shown: string): boolean =>
  meaning === shown || (shown !== '' && meaning.startsWith(`${shown}, `));
