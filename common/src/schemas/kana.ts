import { z } from 'zod';
import { explanationLanguage } from './pieces';
import { trimmedText } from './text';

/** Any short text passes: the procedure must find it among the kana before it searches with it. */
export const kanaDetailSchema = z.object({
  kana: trimmedText(1, 4),
  language: explanationLanguage.optional(),
  limit: z.int().min(1).max(12).optional(),
});
