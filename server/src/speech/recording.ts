import { SAMPLE_RATE, type Say } from './speech-engine';
import type { Utterance } from './utterance';
import type { VoiceSound } from './voice-sounds';

/** A whole text as sound. Word times count samples. */
export interface Recording {
  samples: Int16Array;
  words: { text: string; start: number; end: number }[];
}

export function record(utterance: Utterance, voice: VoiceSound, say: Say): Recording {
  const pieces: Int16Array[] = [];
  const words: Recording['words'] = [];
  let length = 0;
  for (const breath of utterance.breaths) {
    const { samples, wordStarts } = say(breath, voice);
    const voiced = withSoftEnds(samples.slice(0, endOfVoice(samples)));
    breath.words.forEach(({ text }, index) => {
      const start = length + (wordStarts[index] ?? 0);
      words.push({ text, start, end: length + (wordStarts[index + 1] ?? voiced.length) });
    });
    const pause = new Int16Array(toSamples(breath.pauseMs));
    pieces.push(voiced, pause);
    length += voiced.length + pause.length;
  }
  const last = words.at(-1)?.end ?? 0;
  const whole = new Int16Array(last + toSamples(CLOSING_SILENCE_MS));
  let end = 0;
  for (const piece of pieces) {
    whole.set(piece.subarray(0, whole.length - end), end);
    end += piece.length;
  }
  return { samples: level(whole), words };
}

const CLOSING_SILENCE_MS = 120;
const toSamples = (milliseconds: number) => Math.round((milliseconds * SAMPLE_RATE) / 1000);

/** The engine ends every breath with a pause of its own. */
function endOfVoice(samples: Int16Array): number {
  const last = samples.findLastIndex((sample) => Math.abs(sample) > 60);
  return Math.min(samples.length, last + 1 + toSamples(10));
}

/** A sound that begins or ends at full strength clicks. */
function withSoftEnds(samples: Int16Array): Int16Array {
  const ramp = Math.min(toSamples(6), samples.length >> 1);
  for (let index = 0; index < ramp; index++) {
    const strength = index / ramp;
    const mirrored = samples.length - 1 - index;
    samples[index] = (samples[index] ?? 0) * strength;
    samples[mirrored] = (samples[mirrored] ?? 0) * strength;
  }
  return samples;
}

const FULL_SCALE = 32_767;
/** 18 decibels below the loudest, measured over what is voiced: as loud as spoken broadcasts. */
const VOICED_LEVEL = FULL_SCALE * 10 ** (-18 / 20);
const HIGHEST_PEAK = FULL_SCALE * 10 ** (-1.5 / 20);

/** Brings every voice and text to one loudness, and none to where it would distort. */
function level(samples: Int16Array): Int16Array {
  let peak = 1;
  let energy = 0;
  let voiced = 1;
  for (const sample of samples) {
    const strength = Math.abs(sample);
    if (strength > peak) peak = strength;
    if (strength < 200) continue;
    energy += strength * strength;
    voiced++;
  }
  const gain = Math.min(VOICED_LEVEL / Math.sqrt(energy / voiced + 1), HIGHEST_PEAK / peak);
  return samples.map((sample) => Math.round(sample * gain));
}
