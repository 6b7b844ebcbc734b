import { z } from 'zod';
import { PRIMARY_LANGUAGE_CODES } from '../languages';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { LEVEL_CHANGE_SOURCES } from '../levels/level-changes';
import { READER_FONT_IDS } from '../reader/reader-fonts';
import { ARTICLE_AUDIO_SPEAKER_IDS } from '../speech/japanese-voices';
import { text } from './text';

/** Callers send only what changes. */
export const updateProfileSchema = z.object({
  name: text(1, 200, { tooShort: 'Name is required', tooLong: 'Name is too long' }).optional(),
  image: z.url('Invalid image URL').nullish(),
  bio: text(0, 500, { tooLong: 'Bio must be at most 500 characters' }).optional(),
  primaryLanguage: z.enum(PRIMARY_LANGUAGE_CODES).optional(),
  articleAudioSpeakerId: z.enum(ARTICLE_AUDIO_SPEAKER_IDS).optional(),
  readerFontId: z.enum(READER_FONT_IDS).optional(),
  highlightBookmarkedVocabulary: z.boolean().optional(),
  articleReadingLevel: z.enum(JLPT_LEVELS).nullish(),
  articleRecommendLevel: z.boolean().optional(),
  articleUnreadOnly: z.boolean().optional(),
  levelChangeSource: z.enum(LEVEL_CHANGE_SOURCES).optional(),
});
