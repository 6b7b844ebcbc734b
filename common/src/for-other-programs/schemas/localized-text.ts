import { z } from 'zod';
import { trimmedText } from '../../schemas/text';

/** One text in several languages, by language code; may be empty. */
export const optionalLocalizedTextSchema = z.record(trimmedText(2, 16), trimmedText(0, 20_000));

export const localizedTextSchema = optionalLocalizedTextSchema.refine(
  (texts) => Object.values(texts).some((text) => text !== ''),
  'At least one localized value is required.',
);

export type LocalizedText = z.infer<typeof localizedTextSchema>;
