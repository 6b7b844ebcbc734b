/// <reference path="./espeak-ng.d.ts" />
import load, { type SpeechEvent } from '@echogarden/espeak-ng-emscripten';
import type { VoiceSound } from './voice-sounds';

export interface SpokenBreath {
  samples: Int16Array;
  /** Where each beat begins, in samples. */
  beatStarts: number[];
}

/** Says sounds in one go and on one pitch. */
export type Say = (beats: readonly string[], voice: VoiceSound) => SpokenBreath;

export const SAMPLE_RATE = 22_050;

/** Loads the engine, which takes half a second and some 80 MB. */
export async function loadSpeechEngine(): Promise<Say> {
  const engineModule = await load();
  const { FS, eSpeakNGWorker } = engineModule;
  const engine = new eSpeakNGWorker();
  const fresh = engineModule.HEAPU8.slice();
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

  return (beats, voice) => {
    // What was said before colours the engine's noise and pace; the same text must always sound the same.
    engineModule.HEAPU8.set(fresh);
    engine.set_voice(findVoice(voice), '');
    engine.rate = voice.speed;
    // The engine's own melody is that of another language.
    engine.range = 0;
    const pieces: Int16Array[] = [];
    const events: SpeechEvent[] = [];
    engine.synthesize(`[[${beats.join('')}]]`, (samples, heard) => {
      if (samples) pieces.push(samples);
      events.push(...heard);
    });
    const sounds = events.filter(({ type, id }) => type === 'phoneme' && id !== '');
    let sound = 0;
    const beatStarts = beats.map((beat) => {
      const start = sounds[sound]?.audio_position ?? 0;
      sound += countSounds(beat);
      return Math.round((start * SAMPLE_RATE) / 1000);
    });
    return { samples: concatenate(pieces), beatStarts };
  };
}

/** The engine writes some sounds with several signs. */
export const countSounds = (phonemes: string): number =>
  phonemes.match(/t_s\\?|d_z\\|_j|u~|.[`\\]?/g)?.length ?? 0;

/** Every beat is as long and as loud as the next: Japanese has no stress. */
function describeVoice({ pitch, formants }: VoiceSound): string {
  return [
    'language variant',
    `pitch ${pitch - 18} ${pitch + 42}`,
    ...[0, 1, 2, 3, 4, 5, 6, 7, 8].map((formant) => `formant ${formant} ${formants} 100 100`),
    'stressLength 150 150 150 150 0 0 150 150',
    'stressAmp 20 20 20 20 20 20 20 20',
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
