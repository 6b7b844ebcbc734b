import { z } from 'zod';
import { ABILITY_BANDS } from '../levels/ability-bands';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { contentListPageSchema, explanationLanguage, fallbackPage, kanaReading, wordText } from './pieces';

export const vocabularyDetailSchema = z.object({
  text: wordText,
  language: explanationLanguage.optional(),
});

export const vocabularyDetailExtrasSchema = vocabularyDetailSchema.extend({
  reading: z.string().trim().max(60).optional(),
});

export const vocabularyExamplesSchema = z.object({
  text: wordText,
  language: explanationLanguage.optional(),
  reading: z.string().trim().max(60).optional(),
});

export const vocabularyRecordLookupSchema = z.object({ text: wordText });

/** A word looked up in a sentence: `start` is its offset there, `surface` the form written there. */
export const vocabularyLookupSchema = z.object({
  text: wordText,
  language: explanationLanguage.optional(),
  sentence: z.string().max(500).optional(),
  sentenceTranslation: z.string().trim().max(500).optional(),
  start: z.int().min(0).max(100_000).optional(),
  surface: wordText.optional(),
  reading: kanaReading.optional(),
});

export const vocabularyLemmaLookupSchema = z.object({
  items: z
    .array(z.object({ lemma: wordText, reading: z.string().trim().min(1).max(60).optional() }))
    .min(1)
    .max(100),
  limit: z.int().min(1).max(10).default(5),
  language: explanationLanguage.optional(),
});

const searchPage = {
  page: fallbackPage,
  limit: z.int().min(1).max(40).default(20),
  language: explanationLanguage.optional(),
};

export const vocabularySearchSchema = z.object({ q: wordText, ...searchPage });

export const vocabularyMeaningSearchSchema = z.object({ q: z.string().trim().min(2).max(40), ...searchPage });

export const vocabularyRecentLookupsSchema = z.object({
  limit: z.int().min(1).max(50).default(20),
  language: explanationLanguage.optional(),
});

export const vocabularyRandomSchema = z.object({
  abilityBand: z.enum(ABILITY_BANDS).optional(),
  jlptLevel: z.enum(JLPT_LEVELS).optional(),
  limit: z.int().min(1).max(10).default(10),
  language: explanationLanguage.optional(),
});

export const vocabularyLevelListSchema = contentListPageSchema.extend({
  jlptLevel: z.enum(JLPT_LEVELS),
  language: explanationLanguage.optional(),
});

export const vocabularyLevelAllSchema = z.object({
  jlptLevel: z.enum(JLPT_LEVELS),
  language: explanationLanguage.optional(),
});

export const dailyVocabularySchema = z.object({ language: explanationLanguage.optional() });

export const dailyVocabularyHistorySchema = z.object({
  page: fallbackPage,
  limit: z.int().min(1).max(30).default(10),
  language: explanationLanguage.optional(),
});
