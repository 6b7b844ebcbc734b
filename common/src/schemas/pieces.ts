import { z } from 'zod';
import { PRIMARY_LANGUAGE_CODES } from '../languages';
import { trimmedText } from './text';

/** The language in which the learner reads explanations and translations. */
export const explanationLanguage = z.enum(PRIMARY_LANGUAGE_CODES);

/** The learner's own day, by its shape alone: whether the day exists is for the procedure to check. */
export const localDateSchema = z.string().regex(/^\d{4}-\d{2}-\d{2}$/, 'Invalid local date');

export const contentListPageSchema = z.object({
  cursor: z.string().optional(),
  page: z.int().min(1).optional(),
  limit: z.number().min(1).max(50).default(12),
});

/** A page that never leads to a refusal; the default lets callers leave it out. */
export const fallbackPage = z.int().positive().default(1).catch(1);

export const wordText = trimmedText(1, 40);

/** A numbered group of a word list, or of a text. */
export const listGroup = z.int().min(1).max(1000);

/** Kana only, as a word's reading in a text is written; may be empty. */
export const kanaReading = trimmedText(0, 80).regex(/^[\p{Script=Hiragana}\p{Script=Katakana}ー]*$/u);

/** Where a saved word's reading comes from. */
export const READING_SOURCES = ['legacy', 'generated', 'context', 'dictionary'] as const;

/** A point in time as a text or a number says it. */
export const coercedDate = z.union([z.string(), z.number(), z.date()]).pipe(z.coerce.date());

export const sortOrder = z.enum(['asc', 'desc']).default('desc');
