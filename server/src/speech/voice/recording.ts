import type { Utterance } from '../utterance';
import { SAMPLE_RATE } from './mp3';
import { speak } from './speak';
import type { Speaker } from './speakers';
import type { Voices } from './voice-files';

/** A whole text as sound. */
export function record(voices: Voices, { sentences }: Utterance, speaker: Speaker): Int16Array {
  const spoken = sentences.map((sentence) => speak(voices, sentence, speaker));
  const whole = new Float64Array(spoken.reduce((length, samples) => length + samples.length, 0));
  let end = 0;
  for (const samples of spoken) {
    whole.set(samples, end);
    end += samples.length;
  }
  return level(whole);
}

const FULL_SCALE = 32_767;
/** 18 decibels below the loudest: as loud as spoken broadcasts. */
const LEVEL = FULL_SCALE * 10 ** (-18 / 20);
const HIGHEST_PEAK = FULL_SCALE * 10 ** (-1 / 20);

/** Brings every speaker and text to one loudness, and none to where it would distort. */
function level(samples: Float64Array): Int16Array {
  const peak = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 1);
  const gain = Math.min(LEVEL / measureLoudness(samples), HIGHEST_PEAK / peak);
  return new Int16Array(samples.map((sample) => Math.round(sample * gain)));
}

const MOMENT = SAMPLE_RATE / 50;

/** The average strength of what is heard: silences and the weakest sounds don't count. */
function measureLoudness(samples: Float64Array): number {
  const energies = Array.from({ length: Math.ceil(samples.length / MOMENT) }, (_, moment) => {
    const piece = samples.subarray(moment * MOMENT, (moment + 1) * MOMENT);
    return piece.reduce((sum, sample) => sum + sample * sample, 0) / MOMENT;
  });
  const threshold = Math.max(...energies) / 300;
  const heard = energies.filter((energy) => energy > threshold);
  return Math.sqrt(heard.reduce((sum, energy) => sum + energy, 0) / heard.length);
}
