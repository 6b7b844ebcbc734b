import { Mp3Encoder } from '@breezystack/lamejs';

/** Half of that of the voices: speech has next to nothing above 12 kHz. */
export const SAMPLE_RATE = 24_000;

const KILOBITS = 48;
const FRAME = 576;
/** Encoder and decoder each hold back some samples: what is played begins this much later. */
const DELAY = 1105;

export function encodeMp3(samples: Int16Array): Uint8Array {
  const encoder = new Mp3Encoder(1, SAMPLE_RATE, KILOBITS);
  return Buffer.concat([encoder.encodeBuffer(samples), encoder.flush()].map((piece) => Buffer.from(piece)));
}

/** When a moment of the speech is heard in its file. */
export const playedAtMs = (speechMs: number) => Math.round(speechMs + (DELAY * 1000) / SAMPLE_RATE);

/** How long the file of such a speech plays: whole frames, and two that flush the encoder. */
export const playedMs = (speechMs: number) =>
  Math.round(((Math.ceil((speechMs * SAMPLE_RATE) / 1000 / FRAME) + 2) * FRAME * 1000) / SAMPLE_RATE);
