/*
 * Checks the data around vocabulary pictures: lookup by words, the catalogue's manifest, import,
 * resolving, listing and review. The manifest item is the base shape; the import item is derived
 * from it by swapping file paths for the files themselves, so a field added to the manifest is
 * expected on import as well. Nullable descriptive fields default to null, which spares later code
 * from telling a missing value from an empty one.
 */
import { z } from 'zod';
import {
  VOCABULARY_IMAGE_DEFAULT_SENSE,
  VOCABULARY_IMAGE_IMPORT_CHUNK,
  VOCABULARY_IMAGE_MAX_BYTES,
  VOCABULARY_IMAGE_REVIEW_STATUSES,
  VOCABULARY_IMAGE_STATUSES,
} from '../vocabulary/word-picture-catalogue';
import { VOCABULARY_IMAGES_BATCH_MAX } from '../vocabulary/word-pictures';
import { text, trimmedText } from './text';

export const vocabularyImagesForWordsSchema = z.object({
  words: z
    .array(z.object({ text: trimmedText(1, 20), reading: trimmedText(0, 60).optional() }))
    .min(1)
    .max(VOCABULARY_IMAGES_BATCH_MAX),
  language: trimmedText(2, 10).optional(),
});

/**
 * Keys are any text of 2 to 8 units, not a fixed list of languages. Values may be empty, which is
 * why `alt` adds its own rule: an `en` of spaces trims to an empty string and is refused.
 */
const localeTexts = z.record(text(2, 8), trimmedText(0, 400));
/**
 * Lowercase only; the same digest in capitals is refused.
 */
const sha256 = z.string().regex(/^[0-9a-f]{64}$/);
/**
 * One leading letter or digit plus at most 63 more characters, 64 in all; a leading hyphen fails.
 */
const batch = z.string().regex(/^[a-z0-9][a-z0-9-]{0,63}$/);
const positive = z.int().positive();

/** One picture as the catalogue keeps it. */
export const vocabularyImageManifestItemSchema = z.object({
  pronunciationId: text(1, 80),
  vocabularyId: text(1, 80),
  senseKey: z
    .string()
    .regex(/^[a-z0-9-]{1,32}$/)
    .default(VOCABULARY_IMAGE_DEFAULT_SENSE),
  word: text(1, 40),
  reading: text(1, 80),
  depictionWord: text(1, 40),
  depictionReading: text(0, 80).nullable().default(null),
  depictionNote: localeTexts.nullable().default(null),
  senseGloss: localeTexts,
  alt: localeTexts.refine(({ en }) => Boolean(en), 'alt.en is required'),
  scene: text(0, 2000).nullable().default(null),
  prompt: text(0, 8000).nullable().default(null),
  styleVersion: text(1, 32),
  model: text(0, 64).nullable().default(null),
  sha256,
  files: z.object({ main: text(1, 200), thumb: text(1, 200) }),
  width: positive,
  height: positive,
  bytes: positive,
  thumbBytes: positive,
  topics: z.array(text(0, 64)).max(20).default([]),
});

export const vocabularyImageManifestSchema = z.object({
  batch,
  styleVersion: text(1, 32),
  items: z.array(vocabularyImageManifestItemSchema).min(1).max(2000),
});

/**
 * The type check compares the type the file declares and does not read its content.
 */
const webpFile = z.file().max(VOCABULARY_IMAGE_MAX_BYTES).mime('image/webp');

/**
 * `files` is dropped and its two entries become top-level fields holding uploads.
 */
export const vocabularyImageImportItemSchema = vocabularyImageManifestItemSchema
  .omit({ files: true })
  .extend({ main: webpFile, thumb: webpFile });

export const vocabularyImageImportInputSchema = z.object({
  batch,
  items: z.array(vocabularyImageImportItemSchema).min(1).max(VOCABULARY_IMAGE_IMPORT_CHUNK),
});

export const vocabularyImageResolveInputSchema = z.object({
  items: z
    .array(z.object({ pronunciationId: text(1, 80), word: text(1, 40), reading: text(1, 80), sha256 }))
    .min(1)
    .max(500),
});

/**
 * `batch` is a loose filter here: text that could not name a batch still passes.
 */
export const vocabularyImageListInputSchema = z.object({
  status: z.enum(VOCABULARY_IMAGE_STATUSES).optional(),
  topicSlug: text(0, 64).optional(),
  batch: text(0, 64).optional(),
  search: trimmedText(0, 40).optional(),
  limit: z.int().min(1).max(500).default(200),
  offset: z.int().min(0).default(0),
});

/**
 * `note` has three accepted forms: left out, null, or text, where blank text becomes an empty
 * string.
 */
export const vocabularyImageReviewInputSchema = z.object({
  ids: z.array(text(1, 80)).min(1).max(200),
  status: z.enum(VOCABULARY_IMAGE_REVIEW_STATUSES),
  note: trimmedText(0, 1000).nullable().optional(),
});
