/*
 * Describes the requests for article and vocabulary translations and for practice with a learner's
 * own translation, which share the same field rules for ids, words and languages.
 */
import { z } from 'zod';
import { explanationLanguage, wordText } from '../../schemas/pieces';
import { requiredText, trimmedText } from '../../schemas/text';
import { ARTICLE_TRANSLATION_LIMITS } from '../articles/translation-limits';

export const ensureArticleTranslationsSchema = z.object({
  articleVersionId: requiredText,
  language: explanationLanguage,
});

export const ensureVocabularyTranslationsSchema = z.object({ text: wordText, language: explanationLanguage });

/**
 * An empty list is refused, as are more than 40 texts; repeated texts are not merged and each
 * counts towards the 40.
 */
export const ensureVocabularyTranslationsBatchSchema = z.object({
  texts: z.array(wordText).min(1).max(40),
  language: explanationLanguage,
});

export const getTranslationPracticeSchema = z.object({ articleVersionId: requiredText });

/**
 * The length limits come from the shared article limits, so a change there also changes what this
 * request accepts.
 */
export const diagnoseTranslationSchema = z.object({
  articleVersionId: requiredText,
  segmentId: requiredText,
  translationText: trimmedText(ARTICLE_TRANSLATION_LIMITS.min, ARTICLE_TRANSLATION_LIMITS.max),
});
