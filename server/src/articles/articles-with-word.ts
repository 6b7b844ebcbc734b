import type { PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyArticleMatch } from '@wendle/common/contract';
import type { Content } from '../content/load-content';
import type { Dictionary } from '../dictionary/dictionary';
import { spellingsOf } from '../dictionary/word-examples';
import { occursIn } from './article-detail';
import { coverUrl } from './article-list';

/** Every version that uses the word, in whichever form and spelling; the newest stories first. */
export function findArticlesWith(
  { content, dictionary, origin }: { content: Content; dictionary: Dictionary; origin: string },
  word: string,
  language: PrimaryLanguageCode,
): VocabularyArticleMatch[] {
  const spellings = spellingsOf(dictionary, word);
  return content.stories.flatMap((story) =>
    story.versions
      .filter((version) => spellings.some((spelling) => occursIn(version, spelling)))
      .map(({ slug, titleJa, title, jlptLevel }) => ({
        id: slug,
        slug,
        titleJa,
        titlePrimary: title[language],
        coverImageUrl: coverUrl(origin, story),
        jlptLevel,
      })),
  );
}
