import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import type { SpeechTimes } from './speech-orders';

export const KNOWN_TIMES_FILE = fileURLToPath(new URL('../../content/narration-times.json', import.meta.url));

/** When the words of our stories are said, by text and voice. */
export type KnownTimes = ReadonlyMap<string, SpeechTimes>;

/**
 * They come with the stories, so that an article opens at once, without a voice that must read it first. A story
 * that has changed since is timed when it is opened.
 */
export async function readKnownTimes(): Promise<KnownTimes> {
  const known: Record<string, KeptTimes> = JSON.parse(await readFile(KNOWN_TIMES_FILE, 'utf8'));
  return new Map(
    Object.entries(known).map(([key, [durationMs, ...words]]) => [
      key,
      {
        durationMs,
        words: words.map(([text, startTimeMs, endTimeMs]) => ({ text, startTimeMs, endTimeMs })),
      },
    ]),
  );
}

type KeptTimes = [durationMs: number, ...words: [text: string, startTimeMs: number, endTimeMs: number][]];
