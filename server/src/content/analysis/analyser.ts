import type { StoredJapaneseToken } from '@wendle/common';
import { createWorkThread } from '../../threads/work-thread';

export interface Analyser {
  /** Tokens that tile the text exactly. */
  read(text: string): Promise<StoredJapaneseToken[]>;
  close(): Promise<void>;
}

/** Cuts any Japanese text into words. The library's own sentences are known; for others a thread reads the text. */
export function createAnalyser(
  sentences: readonly { textJa: string; tokens: StoredJapaneseToken[] }[],
): Analyser {
  const known = new Map(sentences.map(({ textJa, tokens }) => [textJa, tokens]));
  const thread = createWorkThread<string, StoredJapaneseToken[]>(
    new URL('./analyser-worker.mjs', import.meta.url),
  );
  return {
    read: async (text) => known.get(text) ?? thread.run(text),
    close: () => thread.close(),
  };
}
