/*
 * Checks the requests of the dictionary: details, examples and relations of a word, lookups,
 * searches, random and daily words, and lists by level. The word itself follows one imported rule
 * almost throughout, and the explanation language may be left out of each request that has it.
 * Limits have defaults, so parsed requests carry a number even when the caller sent none.
 */
import { z } from 'zod';
import { ABILITY_BANDS } from '../levels/ability-bands';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { VOCABULARY_ENTRY_TYPES } from '../vocabulary/vocabulary-entries';
import { contentListPageSchema, explanationLanguage, fallbackPage, kanaReading, wordText } from './pieces';
import { text, trimmedText } from './text';

export const vocabularyDetailSchema = z.object({
  text: wordText,
  language: explanationLanguage.optional(),
});

/**
 * Adds only `reading`. Blank is accepted and becomes an empty string, so code behind it can meet
 * both an empty and an undefined reading.
 */
export const vocabularyDetailExtrasSchema = vocabularyDetailSchema.extend({
  reading: trimmedText(0, 60).optional(),
});

export const vocabularyExamplesSchema = z.object({
  text: wordText,
  language: explanationLanguage.optional(),
  reading: trimmedText(0, 60).optional(),
});

export const vocabularyRelationsSchema = z.object({
  text: wordText,
  reading: trimmedText(0, 120).optional(),
  definitionEn: trimmedText(0, 500).optional(),
  entryType: z.enum(VOCABULARY_ENTRY_TYPES).optional(),
  language: explanationLanguage.optional(),
});

export const vocabularyRecordLookupSchema = z.object({ text: wordText });

/** A word looked up in a sentence: `start` is its offset there, `surface` the form written there. */
export const vocabularyLookupSchema = z.object({
  text: wordText,
  language: explanationLanguage.optional(),
  sentence: text(0, 500).optional(),
  sentenceTranslation: trimmedText(0, 500).optional(),
  start: z.int().min(0).max(100_000).optional(),
  surface: wordText.optional(),
  reading: kanaReading.optional(),
});

/**
 * Here a reading must have content once trimmed: leave it out when unknown, since ' ' is refused.
 * Up to 100 lemmas fit in one request, while `limit` goes no higher than 10.
 */
export const vocabularyLemmaLookupSchema = z.object({
  items: z
    .array(z.object({ lemma: wordText, reading: trimmedText(1, 60).optional() }))
    .min(1)
    .max(100),
  limit: z.int().min(1).max(10).default(5),
  language: explanationLanguage.optional(),
});

/**
 * Fields to be spread into both searches, which keeps their paging alike; only the rule for `q`
 * differs between them.
 */
const searchPage = {
  page: fallbackPage,
  limit: z.int().min(1).max(40).default(20),
  language: explanationLanguage.optional(),
};

export const vocabularySearchSchema = z.object({ q: wordText, ...searchPage });

/**
 * Measured after trimming, so one character with spaces around it is still too short.
 */
export const vocabularyMeaningSearchSchema = z.object({ q: trimmedText(2, 40), ...searchPage });

export const vocabularyRecentLookupsSchema = z.object({
  limit: z.int().min(1).max(50).default(20),
  language: explanationLanguage.optional(),
});

/**
 * Both filters are optional and independent, so neither, one or both may be sent.
 */
export const vocabularyRandomSchema = z.object({
  abilityBand: z.enum(ABILITY_BANDS).optional(),
  jlptLevel: z.enum(JLPT_LEVELS).optional(),
  limit: z.int().min(1).max(10).default(10),
  language: explanationLanguage.optional(),
});

/**
 * Extends the common list page and requires a level; the schema below asks for a level without any
 * paging.
 */
export const vocabularyLevelListSchema = contentListPageSchema.extend({
  jlptLevel: z.enum(JLPT_LEVELS),
  language: explanationLanguage.optional(),
});

export const vocabularyLevelAllSchema = z.object({
  jlptLevel: z.enum(JLPT_LEVELS),
  language: explanationLanguage.optional(),
});

export const dailyVocabularySchema = z.object({ language: explanationLanguage.optional() });

/**
 * Defaults to 10 entries and allows 30, a lower ceiling than the 40 of the searches.
 */
export const dailyVocabularyHistorySchema = z.object({
  page: fallbackPage,
  limit: z.int().min(1).max(30).default(10),
  language: explanationLanguage.optional(),
});
