/*
 * Describes the requests for analysing vocabulary, producing its audio and splitting characters
 * into parts. Single and batch requests are built from the same pieces, and batch items carry a
 * clientId so that results can be matched to them.
 */
import { z } from 'zod';
import { wordText } from '../../schemas/pieces';
import { trimmedText } from '../../schemas/text';

/**
 * Checks the length alone, so any text of 2 to 16 characters passes, whether or not it names a
 * language.
 */
const language = trimmedText(2, 16);

/** The caller's own name for an item, by which it finds the item's result. */
const clientId = trimmedText(1, 120);

/**
 * Plain fields rather than a schema, so that the single request and each batch item can spread
 * them and stay alike.
 */
const analysisItem = {
  text: wordText.describe('The Chinese word or character to analyze.'),
  sentence: trimmedText(0, 2000)
    .optional()
    .describe('Optional Chinese sentence that provides context for pronunciation and meaning.'),
  translation: trimmedText(0, 2000).optional().describe('Optional translation of the context sentence.'),
};

export const vocabularyAnalysisInputSchema = z.object({
  ...analysisItem,
  language: language.default('en').describe('The language for definitions and explanations.'),
});

/**
 * One language holds for the whole batch. A language on an item is not declared there, so it is
 * stripped without an error: an item with 'fr' in a batch without a language is read as 'en'.
 */
export const vocabularyAnalysisBatchInputSchema = z.object({
  items: z
    .array(
      z.object({
        ...analysisItem,
        clientId: clientId.describe(
          'Opaque client identifier used to map each analysis back to its draft vocabulary item.',
        ),
      }),
    )
    .min(1)
    .max(32),
  language: language.default('en').describe('The language for definitions and explanations for every item.'),
});

/**
 * Spaces are trimmed before the length is checked, so a text of two spaces counts as empty and
 * gets the custom message. The limit of 12 counts UTF-16 units, which means that six characters
 * such as '𠮷' already fill it.
 */
export const vocabularySpeechGenerateSchema = z.object({
  text: trimmedText(1, 12, { tooShort: 'Vocabulary audio requires at least one character.' }).describe(
    'A Japanese word or kanji with one to twelve characters.',
  ),
  reading: trimmedText(1, 200).optional(),
  /** The word shares its writing with others. */
  homograph: z.boolean().optional(),
  fileName: trimmedText(1, 120).optional(),
});

export const vocabularyAudioEnsureSchema = z.object({
  text: wordText,
  reading: trimmedText(0, 120).optional(),
});

/**
 * Uniqueness of clientId is not checked here, so a caller that repeats one can not tell the two
 * results apart by it.
 */
export const vocabularyAudioEnsureBatchSchema = z.object({
  items: z.array(vocabularyAudioEnsureSchema.extend({ clientId })).min(1).max(32),
});

/**
 * A character must be exactly one UTF-16 unit: '吉' passes, but '𠮷' has two and is refused. The
 * language has no default here and stays undefined when it is left out.
 */
export const vocabularyCharacterPartsSchema = z.object({
  items: z
    .array(z.object({ character: trimmedText(1, 1), reading: trimmedText(0, 40).optional() }))
    .min(1)
    .max(8),
  language: language.optional(),
});
