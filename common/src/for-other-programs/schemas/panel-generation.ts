/*
 * Reads the panel's requests for generated content: articles, exercises, audio, descriptions and
 * translations. Field schemas run first and fill in defaults such as the prose format; refinements
 * then check rules that span fields. The article and audio requests both refuse dialogue speakers
 * in prose, and the audio request also wants a known speaker for each line of a dialogue.
 */
import { z } from 'zod';
import { PRIMARY_LANGUAGE_CODES, TRANSLATABLE_LANGUAGE_CODES } from '../../languages';
import { JLPT_LEVELS } from '../../levels/jlpt-levels';
import { requiredText, text, trimmedText } from '../../schemas/text';
import { ARTICLE_AUDIO_SPEAKER_IDS } from '../../speech/japanese-voices';
import { EXERCISE_TYPES } from '../articles/exercise-types';
import { ARTICLE_GENERATION_POLICY } from '../articles/generation-policy';
import { ARTICLE_FORMATS } from '../dialogue/dialogue-format';
import { dialogueSegmentCueSchema, dialogueSpeakersSchema } from './dialogue';
import { articleGenerationPlanSchema, articleVersionReferenceSchema } from './generation-plan';
import { panelAbilityBandsSchema, panelSpeakerKeySchema } from './panel-article';

export const panelArticleAudioVariantsSchema = z.object({ articleVersionId: requiredText });

export const panelArticleAudioGenerateSchema = z.object({
  articleVersionId: requiredText,
  speakerId: z.enum(ARTICLE_AUDIO_SPEAKER_IDS),
});

/**
 * Prose passes with no speaker list or an empty one; otherwise the issue is put on the field that
 * has to be emptied. Reference levels are compared by set size: N5 twice gives a set of 1 for a
 * list of 2. A dialogue may come without speakers here, unlike in the audio request.
 */
export const panelArticleGenerateSchema = z
  .object({
    generationPlan: articleGenerationPlanSchema.nullish(),
    referenceVersions: z
      .array(articleVersionReferenceSchema)
      .max(9)
      .refine(
        (versions) => new Set(versions.map((version) => version.jlptLevel)).size === versions.length,
        'Reference levels must be unique.',
      )
      .optional(),
    originalTitle: text(1, 200),
    originalText: requiredText,
    format: z.enum(ARTICLE_FORMATS).default('prose'),
    dialogueSpeakers: dialogueSpeakersSchema.optional(),
    source: text(0, 500).nullish(),
    jlptLevel: z.enum(JLPT_LEVELS).optional(),
    abilityBands: panelAbilityBandsSchema,
  })
  .refine(({ format, dialogueSpeakers }) => format !== 'prose' || !dialogueSpeakers?.length, {
    path: ['dialogueSpeakers'],
    error: 'Prose generation cannot include dialogue speakers.',
  })
  .refine(({ format, generationPlan }) => format !== 'prose' || !generationPlan?.speakers?.length, {
    path: ['generationPlan', 'speakers'],
    error: 'Prose generation cannot include dialogue plan speakers.',
  });

/**
 * Questions from other versions are optional, with up to 20 for each version given.
 */
export const panelArticleExercisesGenerateSchema = z.object({
  jlptLevel: z.enum(JLPT_LEVELS),
  generationPolicy: z.literal(ARTICLE_GENERATION_POLICY).nullish(),
  titleJa: requiredText,
  titleEn: requiredText,
  segments: z.array(z.object({ textJa: requiredText, translationEn: requiredText })).min(1),
  otherVersionQuestions: z
    .array(
      z.object({
        jlptLevel: z.enum(JLPT_LEVELS),
        questions: z
          .array(z.object({ type: requiredText, promptJa: requiredText, promptEn: requiredText }))
          .max(20),
      }),
    )
    .max(JLPT_LEVELS.length)
    .optional(),
});

/**
 * One object under two names: a field added to the general schema applies here too.
 */
export const panelArticleAdvancedExerciseGenerateSchema = panelArticleExercisesGenerateSchema;

/**
 * Trimmed before its length is checked, so a prompt of blanks is refused.
 */
const prompt = z.string().trim().min(1);

export const panelArticleExerciseRegenerateSchema = panelArticleExercisesGenerateSchema.extend({
  exerciseType: z.enum(EXERCISE_TYPES),
  /** The question to be replaced. */
  currentQuestion: z.object({ promptJa: prompt, promptEn: prompt }),
});

/**
 * Cast and segments are compared after the defaults are filled in, so a request without a format
 * is treated as prose.
 */
export const panelArticleVersionAudioGenerateSchema = z
  .object({
    jlptLevel: z.enum(JLPT_LEVELS),
    format: z.enum(ARTICLE_FORMATS).default('prose'),
    dialogueSpeakers: dialogueSpeakersSchema.default([]),
    segments: z
      .array(
        z.object({
          textJa: trimmedText(1, 20_000),
          speakerKey: panelSpeakerKeySchema.nullish(),
          cue: dialogueSegmentCueSchema.nullish(),
        }),
      )
      .min(1)
      .max(100),
  })
  .superRefine(({ format, dialogueSpeakers, segments }, context) => {
    const report = (path: (string | number)[], message: string) =>
      context.addIssue({ code: 'custom', path, message });
    // Cast keys and segment keys are both trimmed by now, so ' hana ' in a segment finds hana.
    const cast = new Set(dialogueSpeakers.map((speaker) => speaker.key));

    if (format !== 'dialogue' && cast.size) {
      report(['dialogueSpeakers'], 'Prose audio cannot include dialogue speakers.');
    }
    for (const [index, segment] of segments.entries()) {
      if (format === 'dialogue') {
        // A missing key is looked up as an empty string, which no speaker key can be, so it is
        // reported like an unknown one.
        if (!cast.has(segment.speakerKey ?? '')) {
          report(['segments', index, 'speakerKey'], 'Choose a speaker for this line.');
        }
      } else if (segment.speakerKey || segment.cue) {
        // One issue for the segment as a whole, whether it has a key, a cue or both.
        report(['segments', index], 'Prose audio segments cannot include dialogue fields.');
      }
    }
  });

export const panelArticleVersionDescriptionGenerateSchema = z.object({
  jlptLevel: z.enum(JLPT_LEVELS),
  titleJa: trimmedText(1, 200),
  titleEn: trimmedText(1, 300),
  segments: z
    .array(z.object({ textJa: trimmedText(1, 20_000), translationEn: trimmedText(1, 20_000) }))
    .min(1)
    .max(100),
});

/**
 * Each item has to change the language, and ids are compared after trimming, so 'a' and ' a '
 * collide. Both rules can report on the same request.
 */
export const panelTranslationBatchSchema = z.object({
  items: z
    .array(
      z
        .object({
          id: trimmedText(1, 100),
          text: trimmedText(1, 20_000),
          sourceLanguage: z.enum(TRANSLATABLE_LANGUAGE_CODES),
          targetLanguage: z.enum(PRIMARY_LANGUAGE_CODES),
        })
        .refine((item) => item.sourceLanguage !== item.targetLanguage, {
          path: ['targetLanguage'],
          error: 'Translation target must differ from the source language.',
        }),
    )
    .min(1)
    .max(100)
    .refine(
      (items) => new Set(items.map((item) => item.id)).size === items.length,
      'Translation item ids must be unique.',
    ),
});
