import { queryOptions } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import type { ArticleDetail } from '@wendle/common/contract';
import { noteMarks, type ToldMarks } from '@/components/features/learning/saved';
import type { SavedMark } from '@/components/features/learning/saved-marks';
import { mobileRpc } from '@/lib/mobile-rpc';

/** One article version with its translations in one language. */
export const articleDetailQuery = (slug: string, language: PrimaryLanguageCode) =>
  queryOptions({
    queryKey: ['article-detail', slug, language],
    queryFn: ({ signal }) =>
      noteMarks(mobileRpc.app.article.detail({ slug, language }, { signal }), marksOfArticle),
  });

/** Begins the keys of one article in every language. */
export const articleDetailKeys = (slug: string) => ['article-detail', slug];

const marksOfArticle = ({
  article,
  isBookmarked,
  keyVocabulary,
  bookmarkedVocabulary = [],
}: ArticleDetail): ToldMarks => ({
  articles: [[article.id, isBookmarked]],
  words: [
    ...keyVocabulary.map((item): SavedMark => [item.displayText, item.isBookmarked]),
    ...bookmarkedVocabulary.map((text): SavedMark => [text, true]),
  ],
});
