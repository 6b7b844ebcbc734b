import { Mp3Encoder } from '@breezystack/lamejs';
import { SAMPLE_RATE } from './speech-engine';

const KILOBITS = 48;
const FRAME = 576;
/** Encoder and decoder each hold back some samples: what is played begins this much later. */
const DELAY = 1105;

export function encodeMp3(samples: Int16Array): Uint8Array {
  const encoder = new Mp3Encoder(1, SAMPLE_RATE, KILOBITS);
  return Buffer.concat([encoder.encodeBuffer(samples), encoder.flush()].map((piece) => Buffer.from(piece)));
}

/** When a sample is heard in the file. */
export const playedAtMs = (sample: number) => Math.round(((sample + DELAY) * 1000) / SAMPLE_RATE);

/** How long the file of so many samples plays: whole frames, and two that flush the encoder. */
export const playedMs = (samples: number) =>
  Math.round(((Math.ceil(samples / FRAME) + 2) * FRAME * 1000) / SAMPLE_RATE);
