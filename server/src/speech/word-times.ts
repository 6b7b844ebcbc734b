import type { Utterance } from './utterance';
import type { VoiceLengths } from './voice/hts-voice';
import { playedAtMs, playedMs } from './voice/mp3';
import type { Speaker } from './voice/speakers';
import { countFrames, planStates } from './voice/states';

export interface SpeechTimes {
  /** How long the file plays. */
  durationMs: number;
  words: { text: string; startTimeMs: number; endTimeMs: number }[];
}

/** When the words of a text are said, which is known before anybody says them. */
export function timeWords(voice: VoiceLengths, { sentences }: Utterance, { speed }: Speaker): SpeechTimes {
  let endMs = 0;
  const words = sentences.flatMap((sentence) => {
    const ends = planStates(voice, sentence, speed).map((states) => {
      endMs += countFrames(states) * voice.frameMs;
      return endMs;
    });
    return sentence.words.map(({ text, start, end }) => ({
      text,
      startTimeMs: playedAtMs(ends[start - 1] ?? 0),
      endTimeMs: playedAtMs(ends[end - 1] ?? endMs),
    }));
  });
  return { durationMs: playedMs(endMs), words };
}
