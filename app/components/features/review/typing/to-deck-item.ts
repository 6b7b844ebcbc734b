import type { ReviewQuestion } from '@wendle/common/contract';
import type { TypingDeckItem } from '@wendle/common/typing-practice';

/** A question of a round as an item to type. Its key leads back to the question. */
export const toDeckItem = ({
  id,
  vocabularyId,
  wordText,
  reading,
  definition = '',
  audioUrl,
  example,
}: ReviewQuestion): TypingDeckItem => ({
  key: id,
  vocabularyId: vocabularyId ?? null,
  text: wordText,
  reading,
  tokens: null,
  definition,
  jlptLevel: null,
  audioUrl,
  example: example ? { ...example, id: example.id ?? '', audioRevision: example.audioRevision ?? 0 } : null,
});
