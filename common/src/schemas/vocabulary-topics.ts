import { z } from 'zod';
import { wordText } from './pieces';
import { trimmedText } from './text';

export const vocabularyTopicForWordSchema = z.object({
  text: wordText,
  language: trimmedText(2, 10).optional(),
});
