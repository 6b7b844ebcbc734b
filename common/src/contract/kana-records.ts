import type { Level } from './primitives';

export interface KanaDetailResult {
  hasAudio?: boolean | null;
  audioUrl: string | null;
  examples: KanaExample[];
}

/** A word that is spelled with the kana. */
export interface KanaExample {
  word: string;
  reading: string;
  meaning?: string;
  jlptLevel?: Level;
  vocabularyId?: string;
  audioUrl?: string | null;
}
