import { z } from 'zod';

/** Where a token's reading comes from. The analyser's own, "morph", is never stored. */
export const TOKEN_READING_SOURCES = ['morph', 'llm', 'editor'] as const;

/** One morpheme of a text, as content keeps it. */
export const storedJapaneseTokenSchema = z.object({
  /** Exactly as it stands in the text. */
  surface: z.string().min(1),
  /** Offset in the text, in UTF-16 units. */
  start: z.number().int().min(0),
  reading: z.string(),
  /** The dictionary form, where it differs from the surface. */
  lemma: z.string().optional(),
  /** The analyser's Japanese tag, such as 名詞. */
  pos: z.string(),
  /** Finer tags, most general first. */
  posDetail: z.array(z.string()).optional(),
  conjugationType: z.string().optional(),
  conjugationForm: z.string().optional(),
  /** Who corrected the reading, if anyone did. */
  readingSource: z.enum(['llm', 'editor']).optional(),
  /** The analyser's own reading beside a corrected one. */
  analyzedReading: z.string().optional(),
});

export type StoredJapaneseToken = z.infer<typeof storedJapaneseTokenSchema>;
