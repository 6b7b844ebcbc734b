import { countFrames, type State } from './states';

/** 26 decibels, in the unit of a spectrum's first term. */
const HUSH = 3;
/** Sounds are left to fade first. */
const FADING_FRAMES = 10;

/** The man's recordings have a noise of their own, which is heard as soon as nobody speaks. */
export function hushSilences(loudness: Float64Array, sounds: readonly State[][]): Float64Array {
  const isSilent = sounds.flatMap((states) =>
    new Array<boolean>(countFrames(states)).fill(/-(sil|pau)\+/.test(states[0]?.label ?? '')),
  );
  const toSpeech = new Float64Array(loudness.length).fill(FADING_FRAMES);
  isSilent.forEach((silent, frame) => {
    toSpeech[frame] = silent ? Math.min(FADING_FRAMES, (toSpeech[frame - 1] ?? FADING_FRAMES) + 1) : 0;
  });
  for (let frame = loudness.length - 2; frame >= 0; frame--) {
    toSpeech[frame] = Math.min(toSpeech[frame] ?? 0, (toSpeech[frame + 1] ?? 0) + 1);
  }
  return loudness.map((value, frame) => value - (HUSH * (toSpeech[frame] ?? 0)) / FADING_FRAMES);
}
