import type { Speaker, VoiceName } from '../speakers';
import type { Sentence } from '../utterance';
import { drawCurves } from './curves';
import { HALF_RATE_ALPHA, halveRate } from './half-rate';
import type { HtsVoice } from './hts-voice';
import { hushSilences } from './hush-silences';
import { drawMelody } from './melody';
import { planStates } from './states';
import { vocode } from './vocoder';

/** Says a sentence, as loud as the voice is. */
export function speak(
  voices: Record<VoiceName, HtsVoice>,
  sentence: Sentence,
  { voice: name, speed, pitch, liveliness, tone }: Speaker,
): Float64Array {
  const voice = voices[name];
  const sounds = planStates(voice, sentence, speed);
  const hasVoice = sounds.flat().flatMap(({ label, state, frames }) => {
    const { likelihood } = voice.pitch.model.find(label, state);
    return new Array<boolean>(frames).fill(likelihood > 0.5);
  });
  // The woman's own melody falls a beat late, so that 雨 sounds like 飴.
  const melody = drawMelody(voices.m001.pitch, sounds, sentence.isQuestion);
  const alpha = alphaFor(voice, tone);
  const [loudness = new Float64Array(), ...colours] = drawCurves(voice.spectrum, sounds.flat());
  const frames = {
    count: melody.length,
    length: (voice.frameMs * voice.sampleRate) / 1000,
    spectrum: [hushSilences(loudness, sounds), ...colours],
    periods: melody.map((height, frame) =>
      hasVoice[frame] ? voice.sampleRate / (pitch * 2 ** ((height * liveliness) / 12)) : 0,
    ),
    voicing: voice.voicing,
  };
  return vocode(halveRate(frames, alpha), HALF_RATE_ALPHA);
}

/** The `alpha` that moves a voice's formants. Below 5 kHz all tones move alike. */
function alphaFor({ alpha }: HtsVoice, tone: number): number {
  const bend = (1 + alpha) / (1 - alpha);
  return (bend - tone) / (bend + tone);
}
