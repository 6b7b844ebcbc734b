import { z } from 'zod';
import { parseTopicSlug } from '../vocabulary/vocabulary-topics';
import { wordText } from './pieces';
import { trimmedText } from './text';

export const vocabularyTopicSlugSchema = z
  .string()
  .trim()
  .refine((slug) => parseTopicSlug(slug) !== null, 'Invalid topic');

export const vocabularyTopicForWordSchema = z.object({
  text: wordText,
  language: trimmedText(2, 10).optional(),
});
