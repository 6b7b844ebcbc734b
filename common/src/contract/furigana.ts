import { type } from '@orpc/contract';
import { furiganaAnalyzeSchema, furiganaTranslationSchema } from '../schemas/furigana';
import { post } from './procedure';
import type { Level, Token } from './records';

export const furigana = {
  /** The tokens tile the trimmed text. A kanji of no list has no level. */
  analyze: post
    .input(furiganaAnalyzeSchema)
    .output(type<{ tokens: Token[]; kanjiLevels: Record<string, Level> }>()),
  translate: post.input(furiganaTranslationSchema).output(type<{ translation: string }>()),
};
