import { z } from 'zod';
import { PRIMARY_LANGUAGE_CODES } from '../languages';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { LEVEL_CHANGE_SOURCES } from '../levels/level-changes';
import { READER_FONT_IDS } from '../reader/reader-fonts';
import { ARTICLE_AUDIO_SPEAKER_IDS } from '../speech/japanese-voices';

/** Callers send only what changes. */
export const updateProfileSchema = z.object({
  name: z.string().min(1, 'Name is required').max(200, 'Name is too long').optional(),
  image: z.url('Invalid image URL').nullish(),
  bio: z.string().max(500, 'Bio must be at most 500 characters').optional(),
  primaryLanguage: z.enum(PRIMARY_LANGUAGE_CODES).optional(),
  articleAudioSpeakerId: z.enum(ARTICLE_AUDIO_SPEAKER_IDS).optional(),
  readerFontId: z.enum(READER_FONT_IDS).optional(),
  highlightBookmarkedVocabulary: z.boolean().optional(),
  articleReadingLevel: z.enum(JLPT_LEVELS).nullish(),
  articleRecommendLevel: z.boolean().optional(),
  articleUnreadOnly: z.boolean().optional(),
  levelChangeSource: z.enum(LEVEL_CHANGE_SOURCES).optional(),
});
