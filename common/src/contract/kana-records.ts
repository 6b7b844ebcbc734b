import type { Level } from './primitives';

export interface KanaDetail {
  hasAudio?: boolean | null;
  audioUrl: string | null;
  examples: {
    word: string;
    reading: string;
    meaning?: string;
    jlptLevel?: Level;
    vocabularyId?: string;
    audioUrl?: string | null;
  }[];
}
