/*
 * Both furigana requests share one rule for their text, trimmed before it is measured, so outer
 * blanks don't use up the limit.
 */
import { z } from 'zod';
import { FURIGANA_CONVERTER_MAX_LENGTH } from '../furigana/converter-limits';
import { explanationLanguage } from './pieces';
import { trimmedText } from './text';

const text = trimmedText(1, FURIGANA_CONVERTER_MAX_LENGTH);

export const furiganaAnalyzeSchema = z.object({ text });

export const furiganaTranslationSchema = z.object({ text, language: explanationLanguage.optional() });
