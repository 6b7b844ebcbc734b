import type { Token } from './article-records';

/** One word of a round, as the server asks it. */
export interface ReviewQuestion {
  id: string;
  /** Its place in the round, from 1. */
  position: number;
  wordText: string;
  reading: string;
  definition?: string;
  audioUrl: string | null;
  vocabularyId?: string;
  /** The meanings to choose from. */
  options: { id: string; definition: string }[];
  example?: {
    id?: string;
    textJa: string;
    reading: string;
    tokens: Token[] | null;
    translation: string;
    audioRevision?: number | null;
  };
}
