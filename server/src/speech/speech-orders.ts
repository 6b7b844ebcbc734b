import { answerOrders } from '../threads/answer-orders';
import { encodeMp3, playedAtMs, playedMs } from './mp3';
import { record } from './recording';
import { loadSpeechEngine } from './speech-engine';
import type { Utterance } from './utterance';
import type { VoiceSound } from './voice-sounds';

export interface SpeechOrder {
  utterance: Utterance;
  voice: VoiceSound;
  /** The sound itself, or only when its words are said, which takes a third of the time. */
  wants: 'times' | 'file';
}

export interface SpeechResult {
  times: SpeechTimes;
  /** Empty when only the times were wanted. */
  file: Uint8Array;
}

export interface SpeechTimes {
  /** How long the file plays. */
  durationMs: number;
  words: { text: string; startTimeMs: number; endTimeMs: number }[];
}

const engine = loadSpeechEngine();

answerOrders(async ({ utterance, voice, wants }: SpeechOrder): Promise<SpeechResult> => {
  const { samples, words } = record(utterance, voice, await engine);
  const times = {
    durationMs: playedMs(samples.length),
    words: words.map(({ text, start, end }) => ({
      text,
      startTimeMs: playedAtMs(start),
      endTimeMs: playedAtMs(end),
    })),
  };
  return { times, file: wants === 'file' ? encodeMp3(samples) : new Uint8Array() };
});
