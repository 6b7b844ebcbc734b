/// <reference path="./espeak-ng.d.ts" />
import load, { type SpeechEvent } from '@echogarden/espeak-ng-emscripten';
import type { Breath } from './utterance';
import type { VoiceSound } from './voice-sounds';

export interface SpokenBreath {
  samples: Int16Array;
  /** Where each word begins, in samples. */
  wordStarts: number[];
}

export type Say = (breath: Breath, voice: VoiceSound) => SpokenBreath;

export const SAMPLE_RATE = 22_050;

/** Loads the engine, which takes half a second and some 80 MB. */
export async function loadSpeechEngine(): Promise<Say> {
  const { FS, eSpeakNGWorker } = await load();
  const engine = new eSpeakNGWorker();
  const voices: string[] = [];

  /** The engine reads voices from files. It keeps few letters of a name, and runs wild on a longer one. */
  const findVoice = (voice: VoiceSound): string => {
    const description = describeVoice(voice);
    if (!voices.includes(description)) {
      voices.push(description);
      FS.writeFile(`/usr/share/espeak-ng-data/voices/!v/wendle${voices.length - 1}`, description);
    }
    return `ja+wendle${voices.indexOf(description)}`;
  };

  return (breath, voice) => {
    engine.set_voice(findVoice(voice), '');
    engine.rate = voice.speed;
    // The melody is ours; the engine's own is that of another language.
    engine.range = 0;
    const pieces: Int16Array[] = [];
    const events: SpeechEvent[] = [];
    engine.synthesize(toMarkup(breath), (samples, heard) => {
      if (samples) pieces.push(samples);
      events.push(...heard);
    });
    const marks = events.filter(({ type }) => type === 'mark');
    return {
      samples: concatenate(pieces),
      wordStarts: marks.map(({ audio_position }) => Math.round((audio_position * SAMPLE_RATE) / 1000)),
    };
  };
}

function toMarkup({ words }: Breath): string {
  const marked = words.map(({ sounds }, index) => `<mark name="${index}"/>${sounds.map(toProsody).join('')}`);
  return `<speak>${marked.join('')}</speak>`;
}

function toProsody({ phonemes, pitch }: { phonemes: string; pitch: number }): string {
  const percent = Math.round(pitch);
  return `<prosody pitch="${percent < 0 ? percent : `+${percent}`}%"> [[${phonemes}]] </prosody>`;
}

/** Every beat is as long and as loud as the next: Japanese has no stress. */
function describeVoice({ pitch, formants, breath }: VoiceSound): string {
  return [
    'language variant',
    `pitch ${pitch - 18} ${pitch + 42}`,
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map((formant) => `formant ${formant} ${formants} 100 100`),
    'stressLength 150 150 150 150 0 0 150 150',
    'stressAmp 20 20 20 20 20 20 20 20',
    ...(breath > 0 ? [`breath 0 ${`${breath} `.repeat(7)}`] : []),
    '',
  ].join('\n');
}

function concatenate(pieces: readonly Int16Array[]): Int16Array {
  const whole = new Int16Array(pieces.reduce((length, piece) => length + piece.length, 0));
  let end = 0;
  for (const piece of pieces) {
    whole.set(piece, end);
    end += piece.length;
  }
  return whole;
}
