import type { ArticleDetail, KeyVocabularyItem } from '@wendle/common/contract';
import type { WordLookupResult } from '@/components/features/dictionary/use-word-lookup';
import type { SavedWordDetails } from '@/components/features/learning/learning-state';

/** What is kept with a word that is saved from the article's own list. */
export const keyWordDetails = (
  { id, reading, definitionEn, audioUrl }: KeyVocabularyItem,
  { article, version }: ArticleDetail,
): SavedWordDetails => ({
  reading,
  definitionEn,
  audioUrl,
  sourceVocabularyId: id,
  articleId: article.id,
  articleVersionId: version.id,
});

/** What is kept with a word that is saved from its lookup. */
export const lookupDetails = (result: WordLookupResult): SavedWordDetails => ({
  reading: result.reading,
  definitionEn: result.definitionEn,
  audioUrl: result.audioUrl,
  sourceVocabularyId: result.sourceVocabularyId || undefined,
  articleId: result.articleId,
  articleVersionId: result.articleVersionId,
});
