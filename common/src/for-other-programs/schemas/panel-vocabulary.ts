/*
 * Reads the panel's requests about dictionary entries: finding one by id or by written form and
 * type, the paged list, and saving. An entry holds its pronunciations, and these hold definitions
 * by language and an audio address; rules across pronunciations are checked on their list.
 */
import { z } from 'zod';
import { JLPT_LEVELS } from '../../levels/jlpt-levels';
import { paginationSchema } from '../../schemas/fields';
import { sortOrder, wordText } from '../../schemas/pieces';
import { text, trimmedText } from '../../schemas/text';
import { VOCABULARY_ENTRY_TYPES, VOCABULARY_SOURCES } from '../../vocabulary/vocabulary-entries';
import { localizedTextSchema } from './localized-text';

export const vocabularyIdSchema = z.object({ id: z.string() });

export const vocabularyFindByFormSchema = z.object({
  written: wordText,
  entryType: z.enum(VOCABULARY_ENTRY_TYPES),
});

export const vocabularyListSchema = paginationSchema.extend({
  search: z.string().optional(),
  jlptLevel: z.enum(JLPT_LEVELS).optional(),
  entryType: z.enum(VOCABULARY_ENTRY_TYPES).optional(),
  source: z.enum(VOCABULARY_SOURCES).optional(),
  sortBy: z.enum(['written', 'jlptLevel', 'createdAt']).default('written'),
  sortOrder,
});

/** By language code. */
const panelDefinitionsSchema = z.record(text(2, 16), z.array(trimmedText(1, 500))).default({ en: [] });

/**
 * Two defaults for two gaps: the outer one for a missing object, the inner one for an object
 * without ja. Both give ja as null.
 */
const panelAudioUrlsSchema = z.object({ ja: z.url().nullable().default(null) }).default({ ja: null });

const meta = z.record(z.string(), z.unknown()).nullish();

const panelPronunciationSchema = z.object({
  id: z.string().optional(),
  reading: trimmedText(1, 120),
  isDefault: z.boolean().default(false),
  definitions: panelDefinitionsSchema,
  audioUrls: panelAudioUrlsSchema,
  meta,
});

/**
 * An entry may have no default reading, but not two. One English definition in any pronunciation
 * is enough; missing definitions become an empty en list, so an entry without any fails the last
 * check.
 */
export const vocabularyUpsertSchema = z.object({
  id: z.string().optional(),
  written: wordText,
  entryType: z.enum(VOCABULARY_ENTRY_TYPES),
  jlptLevel: z.enum(JLPT_LEVELS).nullish(),
  partOfSpeech: trimmedText(0, 80).nullish(),
  expressionOrigin: localizedTextSchema.nullish(),
  source: z.enum(VOCABULARY_SOURCES).default('manual'),
  meta,
  pronunciations: z
    .array(panelPronunciationSchema)
    .min(1)
    .refine(
      (pronunciations) => pronunciations.filter((pronunciation) => pronunciation.isDefault).length <= 1,
      'Only one pronunciation can be the default reading.',
    )
    .refine(
      (pronunciations) => pronunciations.some((pronunciation) => pronunciation.definitions.en?.length),
      'Add at least one English definition.',
    ),
});
