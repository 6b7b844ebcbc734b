/*
 * Defines how an article is fetched and cached, and brings new progress into the copies already
 * cached. The keys run from the general to the particular, name, slug and language, so a shorter
 * key reaches an article in all languages or all articles at once.
 */
import { type QueryClient, queryOptions } from '@tanstack/react-query';
import type { PrimaryLanguageCode } from '@wendle/common';
import type { ArticleDetail, ArticleProgress } from '@wendle/common/contract';
import { noteMarks, type ToldMarks } from '@/components/features/learning/saved';
import type { SavedMark } from '@/components/features/learning/saved-marks';
import { mobileRpc } from '@/lib/mobile-rpc';
import { prepareReaderFonts } from '../text/prepare-reader-fonts';

/** One article version with its translations in one language. */
export const articleDetailQuery = (slug: string, language: PrimaryLanguageCode) =>
  queryOptions({
    queryKey: ['article-detail', slug, language],
    queryFn: async ({ signal }) => {
      const detail = await noteMarks(
        mobileRpc.app.article.detail({ slug, language }, { signal }),
        marksOfArticle,
      );
      // Runs with a fetch only, not when the article comes from the cache.
      prepareReaderFonts(detail);
      return detail;
    },
  });

/** Begins the keys of one article in every language. */
export const articleDetailKeys = (slug: string) => ['article-detail', slug];

/** A version's new marks hold wherever it is opened again, in each language and among the other versions. */
export function keepProgress(client: QueryClient, versionId: string, progress: ArticleProgress): void {
  // The short key matches every cached article, and `withProgress` leaves those without this
  // version as they are. Passing the old `dataUpdatedAt` keeps a copy from counting as freshly
  // fetched. An entry without data yet stays empty.
  for (const { queryKey, state } of client.getQueryCache().findAll({ queryKey: ['article-detail'] })) {
    client.setQueryData<ArticleDetail>(
      queryKey,
      (detail) => detail && withProgress(detail, versionId, progress),
      {
        updatedAt: state.dataUpdatedAt,
      },
    );
  }
}

function withProgress(detail: ArticleDetail, versionId: string, progress: ArticleProgress): ArticleDetail {
  // Handing back the same object tells the cache that nothing has changed.
  if (!detail.versions.some(({ id }) => id === versionId) && detail.version.id !== versionId) return detail;
  const versions = detail.versions.map((version) =>
    version.id === versionId ? { ...version, readCompleted: progress.read } : version,
  );
  // The list of versions takes only the read flag; the full progress goes in only where this
  // version is the open one. With v1 open and progress for v2, just v2's `readCompleted` changes.
  return { ...detail, versions, ...(detail.version.id === versionId && { progress }) };
}

/**
 * Key words are told with their mark, set or not, while the bookmarked ones are listed by being
 * marked, hence the fixed true.
 */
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
