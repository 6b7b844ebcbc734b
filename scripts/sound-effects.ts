import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { rootFolder } from './run';

/** A struck wooden bar. */
interface Note {
  /** In hertz. */
  pitch: number;
  atMs: number;
  /** After this time the note has a third of its strength left. */
  decayMs: number;
  strength?: number;
}

const SAMPLE_RATE = 24_000;
const ATTACK_MS = 4;
const FADE_OUT_MS = 40;
const PEAK = 0.7;

/** The overtones of a marimba's bar: the higher, the sooner they are gone. */
const partials = [
  { ratio: 1, strength: 1, decay: 1 },
  { ratio: 3.98, strength: 0.22, decay: 0.35 },
  { ratio: 9.9, strength: 0.05, decay: 0.12 },
];

const effects: Record<string, { lengthMs: number; notes: Note[] }> = {
  correct: {
    lengthMs: 420,
    notes: [
      { pitch: 659.3, atMs: 0, decayMs: 90, strength: 0.8 },
      { pitch: 987.8, atMs: 85, decayMs: 110 },
    ],
  },
  wrong: {
    lengthMs: 380,
    notes: [
      { pitch: 261.6, atMs: 0, decayMs: 70, strength: 0.9 },
      { pitch: 220, atMs: 110, decayMs: 90 },
    ],
  },
  combo: {
    lengthMs: 520,
    notes: [
      { pitch: 784, atMs: 0, decayMs: 80, strength: 0.7 },
      { pitch: 987.8, atMs: 65, decayMs: 90, strength: 0.8 },
      { pitch: 1318.5, atMs: 130, decayMs: 130 },
    ],
  },
  complete: {
    lengthMs: 1200,
    notes: [
      { pitch: 523.3, atMs: 0, decayMs: 160, strength: 0.8 },
      { pitch: 659.3, atMs: 110, decayMs: 170, strength: 0.8 },
      { pitch: 784, atMs: 220, decayMs: 190, strength: 0.85 },
      { pitch: 1046.5, atMs: 340, decayMs: 280 },
      { pitch: 523.3, atMs: 340, decayMs: 280, strength: 0.5 },
    ],
  },
};

const folder = join(rootFolder, 'app/assets/sfx');
mkdirSync(folder, { recursive: true });
for (const [name, { lengthMs, notes }] of Object.entries(effects)) {
  const samples = mix(notes, lengthMs);
  writeFileSync(join(folder, `${name}.wav`), waveFile(samples));
  const peak = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  const power = samples.reduce((sum, sample) => sum + sample ** 2, 0) / samples.length;
  console.log(
    `${name}: ${lengthMs} ms, peak ${peak.toFixed(2)}, loudness ${(10 * Math.log10(power)).toFixed(1)} dB`,
  );
}

function mix(notes: Note[], lengthMs: number): Float64Array {
  const samples = new Float64Array(Math.round((lengthMs / 1000) * SAMPLE_RATE));
  for (const { pitch, atMs, decayMs, strength = 1 } of notes) {
    for (let index = Math.round((atMs / 1000) * SAMPLE_RATE); index < samples.length; index++) {
      const ms = (index / SAMPLE_RATE) * 1000 - atMs;
      const attack = Math.min(1, ms / ATTACK_MS);
      let sample = 0;
      for (const partial of partials.filter(({ ratio }) => pitch * ratio < SAMPLE_RATE / 2)) {
        const fading = Math.exp(-ms / (decayMs * partial.decay));
        sample += partial.strength * fading * Math.sin((2 * Math.PI * pitch * partial.ratio * ms) / 1000);
      }
      samples[index] = (samples[index] ?? 0) + strength * attack * sample;
    }
  }
  const loudest = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  return samples.map((sample, index) => {
    const restMs = ((samples.length - 1 - index) / SAMPLE_RATE) * 1000;
    return (sample / loudest) * PEAK * Math.min(1, restMs / FADE_OUT_MS);
  });
}

/** One channel of 16-bit samples. */
function waveFile(samples: Float64Array): Buffer {
  const header = Buffer.alloc(44);
  header.write('RIFF', 0);
  header.writeUInt32LE(36 + samples.length * 2, 4);
  header.write('WAVEfmt ', 8);
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(SAMPLE_RATE, 24);
  header.writeUInt32LE(SAMPLE_RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write('data', 36);
  header.writeUInt32LE(samples.length * 2, 40);
  const data = Buffer.alloc(samples.length * 2);
  samples.forEach((sample, index) => {
    data.writeInt16LE(Math.round(sample * 32_767), index * 2);
  });
  return Buffer.concat([header, data]);
}
