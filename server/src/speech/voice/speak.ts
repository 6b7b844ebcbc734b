import type { Sentence } from '../utterance';
import { drawCurves } from './curves';
import { HALF_RATE_ALPHA, halveFilter, halveRate } from './half-rate';
import type { HtsVoice } from './hts-voice';
import { hushSilences } from './hush-silences';
import { drawMelody } from './melody';
import { SAMPLE_RATE } from './mp3';
import type { Speaker } from './speakers';
import { planStates, type State } from './states';
import { vocode } from './vocoder';
import type { Voices } from './voice-files';

/**
 * Says a sentence, as loud as the voices are. Whoever speaks, lengths and melody are the man's: the woman's ん is over in
 * half a beat, and her melody falls a beat late, so that 雨 sounds like 飴.
 */
export function speak(voices: Voices, sentence: Sentence, speaker: Speaker): Float64Array {
  const { man } = voices;
  const sounds = planStates(man, sentence, speaker.speed);
  const states = sounds.flat();
  const hasVoice = states.flatMap(({ label, state, frames }) => {
    const { likelihood } = man.pitch.model.find(label, state);
    return new Array<boolean>(frames).fill(likelihood > 0.5 || LAST_VOWEL.test(label));
  });
  const melody = drawMelody(man.pitch, sounds, sentence.isQuestion);
  const [loudness = new Float64Array(), ...colours] = drawSpectrum(voices, states.map(speakOut), speaker);
  const frames = {
    count: melody.length,
    length: (man.frameMs * SAMPLE_RATE) / 1000,
    spectrum: [hushSilences(loudness, sounds), ...colours],
    periods: melody.map((height, frame) =>
      hasVoice[frame] ? SAMPLE_RATE / (speaker.pitch * 2 ** ((height * speaker.liveliness) / 12)) : 0,
    ),
    voicing: halveFilter(man.voicing),
  };
  return vocode(frames, HALF_RATE_ALPHA);
}

/**
 * Before a silence both voices only breathe a vowel, and learners miss the た of ました. So it begins as it does inside a
 * word, and fades in its last two fifths.
 */
const LAST_VOWEL = /-([aiueo]|N)\+(?:sil|pau)=\w+/;

const speakOut = (part: State): State =>
  part.state < 3 ? { ...part, label: part.label.replace(LAST_VOWEL, '-$1+$1=$1') } : part;

/** The woman's voice has the formants of a child. With this tone they lie where the man's do. */
const WOMANS_TONE = 0.67;

/** Blends both voices frame by frame, with their formants in the same places. */
function drawSpectrum(
  { woman, man }: Voices,
  states: readonly State[],
  { womansShare, tone }: Speaker,
): Float64Array[] {
  const mans = halveRate(drawCurves(man.spectrum, states), alphaFor(man, tone));
  if (womansShare === 0) return mans;
  const womans = halveRate(drawCurves(woman.spectrum, states), alphaFor(woman, tone * WOMANS_TONE));
  return mans.map((curve, term) =>
    curve.map((value, frame) => value + ((womans[term]?.[frame] ?? value) - value) * womansShare),
  );
}

/** The `alpha` that moves a voice's formants. Below 5 kHz all tones move alike. */
function alphaFor({ alpha }: HtsVoice, tone: number): number {
  const bend = (1 + alpha) / (1 - alpha);
  return (bend - tone) / (bend + tone);
}
