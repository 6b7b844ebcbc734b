import { z } from 'zod';
import { explanationLanguage, fallbackPage, READING_SOURCES, requiredText, wordText } from './pieces';

export const toggleArticleBookmarkSchema = z.object({ articleId: requiredText });

/** What the app doesn't know of a word it sends as the empty text. */
export const toggleVocabularyBookmarkSchema = z.object({
  text: wordText,
  reading: z.string().max(120),
  readingSource: z.enum(READING_SOURCES).optional(),
  definitionEn: z.string().max(500),
  contextDefinitionEn: z.string().max(500),
  audioUrl: z.url().nullish(),
  sourceVocabularyId: z.string().optional(),
  articleId: z.string().optional(),
  articleVersionId: z.string().optional(),
});

const bookmarkPage = {
  page: fallbackPage,
  limit: z.int().min(1).max(50).default(20),
  language: explanationLanguage.optional(),
};

export const listArticleBookmarksSchema = z.object(bookmarkPage);

export const listVocabularyBookmarksSchema = z.object(bookmarkPage);
