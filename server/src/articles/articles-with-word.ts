import type { PrimaryLanguageCode } from '@wendle/common';
import type { VocabularyArticleMatch } from '@wendle/common/contract';
import type { Content } from '../content/load-content';
import { occursIn } from './article-detail';
import { coverUrl } from './article-list';

/** Every version that uses the word, in whichever form; the newest stories first. */
export function findArticlesWith(
  { stories }: Content,
  word: string,
  { language, origin }: { language: PrimaryLanguageCode; origin: string },
): VocabularyArticleMatch[] {
  return stories.flatMap((story) =>
    story.versions
      .filter((version) => occursIn(version, word))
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
