import type { Sentence } from '../utterance';
import type { VoiceLengths } from './hts-voice';

/** A fifth of a sound, in which the speaker aims at one thing. */
export interface State {
  label: string;
  state: number;
  frames: number;
}

/** A rise takes its time. */
const QUESTION_STRETCH = 1.3;

/**
 * How long each part of a sentence is, sound by sound. The voices also know how much lengths vary, by which slow speech
 * usually is planned. It would leave the sounds nearly as quick as they are and only draw out the silences; learners
 * need slower sounds.
 */
export function planStates(voice: VoiceLengths, { sounds, isQuestion }: Sentence, speed: number): State[][] {
  return sounds.map(({ label, pauseMs }, index) => {
    const lengths = voice.lengths.find(label, 0).means;
    const rises = isQuestion && index === sounds.length - 2;
    const stretch =
      pauseMs === undefined
        ? (rises ? QUESTION_STRETCH : 1) / speed
        : pauseMs / voice.frameMs / lengths.reduce((sum, length) => sum + length, 0);
    return Array.from(lengths, (length, state) => ({
      label,
      state,
      frames: Math.max(1, Math.round(length * stretch)),
    }));
  });
}

export const countFrames = (states: readonly State[]): number =>
  states.reduce((sum, { frames }) => sum + frames, 0);
