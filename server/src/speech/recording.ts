import { sing } from './melody';
import { SAMPLE_RATE, type Say, type SpokenBreath } from './speech-engine';
import type { Breath, Utterance } from './utterance';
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
    const { samples, beatStarts } = sayBreath(breath, voice, say);
    let beat = 0;
    for (const { text, beats } of breath.words) {
      const start = length + (beatStarts[beat] ?? 0);
      beat += beats.length;
      words.push({ text, start, end: length + (beatStarts[beat] ?? samples.length) });
    }
    const pause = new Int16Array(toSamples(breath.pauseMs));
    pieces.push(samples, pause);
    length += samples.length + pause.length;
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

function sayBreath({ words }: Breath, voice: VoiceSound, say: Say): SpokenBreath {
  const beats = words.flatMap((word) => word.beats);
  const { samples, beatStarts } = say(
    beats.map(([phonemes]) => phonemes),
    voice,
  );
  const voiced = samples.slice(0, endOfVoice(samples));
  const pitchAt = followPitches(
    beats.map(([, pitch]) => pitch),
    beatStarts,
    voiced.length,
  );
  const sung = sing(voiced, SAMPLE_RATE / voice.pitch, {
    pitch: (sample) => 2 ** (pitchAt(sample) / 12),
    length: evenBeats(beatStarts, voiced.length),
  });
  return { samples: withSoftEnds(sung.samples), beatStarts: beatStarts.map(sung.placeOf) };
}

/** Every beat of Japanese takes about the same time, which the engine doesn't know. */
function evenBeats(starts: readonly number[], end: number) {
  const average = end / starts.length;
  const lengths = starts.map((start, index) => (starts[index + 1] ?? end) - start);
  const stretches = lengths.map((length) => Math.min(1.4, Math.max(0.7, average / length)));
  return (sample: number) => stretches[starts.findLastIndex((start) => start <= sample)] ?? 1;
}

/** Every beat reaches its pitch in its middle, and the voice glides from one to the next. */
function followPitches(pitches: readonly number[], starts: readonly number[], end: number) {
  const middles = starts.map((start, index) => (start + (starts[index + 1] ?? end)) / 2);
  let beat = 0;
  return (sample: number): number => {
    while (beat + 1 < middles.length && (middles[beat + 1] ?? 0) <= sample) beat++;
    const from = middles[beat] ?? 0;
    const to = middles[beat + 1] ?? from;
    const pitch = pitches[beat] ?? 0;
    const way = to > from ? Math.min(1, Math.max(0, (sample - from) / (to - from))) : 0;
    return pitch + ((pitches[beat + 1] ?? pitch) - pitch) * (0.5 - 0.5 * Math.cos(Math.PI * way));
  };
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
