/*
 * Reads requests to save or unsave articles and words and to list what is saved. Both lists are
 * built from one set of page fields, so a change there reaches both.
 */
import { z } from 'zod';
import { explanationLanguage, fallbackPage, READING_SOURCES, wordText } from './pieces';
import { requiredText, text } from './text';

export const toggleArticleBookmarkSchema = z.object({ articleId: requiredText });

/** What the app doesn't know of a word it sends as the empty text. */
export const toggleVocabularyBookmarkSchema = z.object({
  text: wordText,
  reading: text(0, 120),
  readingSource: z.enum(READING_SOURCES).optional(),
  definitionEn: text(0, 500),
  contextDefinitionEn: text(0, 500),
  audioUrl: z.url().nullish(),
  sourceVocabularyId: z.string().optional(),
  articleId: z.string().optional(),
  articleVersionId: z.string().optional(),
});

/**
 * A bad `page` falls back to 1, but a bad `limit` is refused: `{ page: 'x' }` gives page 1 with 20
 * entries, and a limit of 51 fails.
 */
const bookmarkPage = {
  page: fallbackPage,
  limit: z.int().min(1).max(50).default(20),
  language: explanationLanguage.optional(),
};

export const listArticleBookmarksSchema = z.object(bookmarkPage);

export const listVocabularyBookmarksSchema = z.object(bookmarkPage);
