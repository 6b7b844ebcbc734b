import type { Sentence } from '../utterance';
import type { VoiceLengths } from './hts-voice';

/** A fifth of a sound, in which the speaker aims at one thing. */
export interface State {
  label: string;
  state: number;
  frames: number;
}

/**
 * How long each part of a sentence is, sound by sound. The voices also know how much lengths vary, by which slow speech
 * usually is planned. It would leave the sounds nearly as quick as they are and only draw out the silences; learners
 * need slower sounds.
 */
export function planStates(voice: VoiceLengths, { sounds }: Sentence, speed: number): State[][] {
  return sounds.map(({ label, lengthMs }) => {
    const lengths = voice.lengths.find(label, 0).means;
    const stretch =
      lengthMs === undefined
        ? 1 / speed
        : lengthMs / voice.frameMs / lengths.reduce((sum, length) => sum + length, 0);
    return Array.from(lengths, (length, state) => ({
      label,
      state,
      frames: Math.max(1, Math.round(length * stretch)),
    }));
  });
}

export const countFrames = (states: readonly State[]): number =>
  states.reduce((sum, { frames }) => sum + frames, 0);
