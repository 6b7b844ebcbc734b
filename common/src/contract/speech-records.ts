/** Speech that the server makes when it is asked for. */
export interface SpeechAsset {
  status: 'generating' | 'ready' | 'failed';
  assetId: string;
  retryAfterMs?: number;
  errorCode?: string;
  /** Of a ready asset. */
  audioUrl?: string;
  /** Of an example sentence: the revision that the sound belongs to. */
  audioRevision?: number;
}
