import { z } from 'zod';
import {
  audioCharacterCount,
  audioPolicy,
  audioVoice,
  normalizeAudioText,
} from '../audio-generator/audio-policy';
import { COMPARISON_MAX_CHARACTERS, COMPARISON_MIN_CHARACTERS } from '../comparison/comparison-document';
import { hasKanji } from '../kana/kana-text';
import {
  SENTENCE_BUILDER_LANGUAGES,
  SENTENCE_BUILDER_LEVELS,
  SENTENCE_BUILDER_MAX_WORDS,
  SENTENCE_BUILDER_MIN_WORDS,
  SENTENCE_LENGTHS,
} from '../sentence-builder/sentence-policy';
import { SENTENCE_BUILDER_WORD } from '../tools/handoff-search';
import { TOOL_HANDOFF_VIA } from '../tools/tool-targets';
import { uuidSchema } from './fields';
import { explanationLanguage } from './pieces';
import { trimmedText } from './text';

// The tools show a refusal's message by its code word.

const via = z.enum(TOOL_HANDOFF_VIA).optional();
const voiceId = z.string().refine((id) => audioVoice(id) !== null, 'VOICE_UNAVAILABLE');

/** A text to be read aloud, from so many to so many characters. */
const spokenText = (minimum: number, maximum: number, isFit: (text: string) => boolean) =>
  z
    .string()
    .transform(normalizeAudioText)
    .refine((text) => {
      const length = audioCharacterCount(text);
      return length >= minimum && length <= maximum && isFit(text);
    }, 'TEXT_LIMIT');

/** Names a result that the caller owns. */
export const toolRecordSchema = z.object({ id: uuidSchema });

/** No date can hold a later moment. */
const LATEST_DATE = 8.64e15;

/** The place after which the next page of a tool's history begins, as the last page gave it. */
export const toolHistorySchema = z.object({
  cursor: z.object({ time: z.int().min(0).max(LATEST_DATE), id: uuidSchema }).optional(),
});

export const audioGenerateSchema = z.object({
  text: spokenText(1, audioPolicy().maxCharacters, (text) => /[\p{L}\p{N}]/u.test(text)),
  voiceId,
  requestId: uuidSchema,
});

/** A new text, or that of an earlier comparison. */
export const comparisonGenerateSchema = z.union([
  z.object({
    text: spokenText(COMPARISON_MIN_CHARACTERS, COMPARISON_MAX_CHARACTERS, hasKanji),
    voiceId,
    language: explanationLanguage,
    via,
    requestId: uuidSchema,
  }),
  z.object({ sourceId: uuidSchema, language: explanationLanguage, requestId: uuidSchema }),
]);

export const sentenceBuilderWordSchema = z.object({
  text: z.string().trim().regex(SENTENCE_BUILDER_WORD),
  vocabularyId: trimmedText(1, 64).optional(),
  pronunciationId: trimmedText(1, 100).optional(),
  reading: trimmedText(1, 40)
    .regex(/^[\p{Script=Hiragana}\p{Script=Katakana}ー]+$/u)
    .optional(),
});

export const sentenceBuilderGenerateSchema = z.object({
  words: z
    .array(sentenceBuilderWordSchema)
    .min(SENTENCE_BUILDER_MIN_WORDS)
    .max(SENTENCE_BUILDER_MAX_WORDS, 'SENTENCE_TOO_MANY_WORDS'),
  length: z.enum(SENTENCE_LENGTHS),
  level: z.enum(SENTENCE_BUILDER_LEVELS).optional(),
  language: z.enum(SENTENCE_BUILDER_LANGUAGES),
  /** The text on screen, when another one of the same words is asked for. */
  previousId: uuidSchema.optional(),
  via,
  requestId: uuidSchema,
});

export const sentenceBuilderIdSchema = toolRecordSchema;
export const sentenceBuilderHistorySchema = toolHistorySchema;
