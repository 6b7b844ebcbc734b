import type { Breath, Phrase, PhraseMora } from './breaths';
import { NO_WORD, type WordCode } from './word-codes';

export interface Sound {
  /** All that the voices ask about a sound, in the form of the labels that they were trained with. */
  label: string;
  /** How long it lasts, where that isn't left to the voice. */
  lengthMs?: number;
}

/** A sound that knows its place in the text; a silence has none. */
export interface PlacedSound {
  sound: Sound;
  place: number | null;
}

/** So little that a tap is answered at once. */
const OPENING_SILENCE_MS = 25;

/** A kana by itself would be over before it is heard, and the end of a question before it has risen. */
const HELD_MS = 200;

/** The sounds of one sentence, with silence at both ends. */
export function labelSounds(breaths: readonly Breath[]): PlacedSound[] {
  const sounds = toSounds(breaths);
  const isHeld =
    breaths.at(-1)?.isQuestion || (breaths.length === 1 && countBeats(breaths[0]?.phrases ?? []) === 1);
  return sounds.map(({ name, beat, mora, surroundings, ...draft }, index) => {
    const holds = isHeld && index === sounds.length - 2;
    const lengthMs = holds ? HELD_MS : draft.lengthMs;
    const nameAt = (offset: number) => {
      const other = sounds[index + offset];
      // It sounds as the middle of a long vowel does, and so stands between its likes.
      return holds && other?.mora === null ? name : (other?.name ?? 'xx');
    };
    const [kindBefore, conjugationBefore, formBefore] = wordBeside(sounds, index, -1);
    const [kind, conjugation, form] = mora?.word ?? NO_WORD;
    const [kindAfter, conjugationAfter, formAfter] = wordBeside(sounds, index, 1);
    const label = [
      `${nameAt(-2)}^${nameAt(-1)}-${name}+${nameAt(1)}=${nameAt(2)}`,
      `A:${beat}`,
      `B:${kindBefore}-${conjugationBefore}_${formBefore}`,
      `C:${kind}_${conjugation}+${form}`,
      `D:${kindAfter}+${conjugationAfter}_${formAfter}`,
      surroundings,
    ].join('/');
    return { sound: { label, ...(lengthMs && { lengthMs }) }, place: mora?.place ?? null };
  });
}

interface Draft {
  name: string;
  /** Where its beat stands: from the fall of the voice, and from both ends of the phrase. */
  beat: string;
  mora: PhraseMora | null;
  surroundings: string;
  lengthMs?: number;
}

function toSounds(breaths: readonly Breath[]): Draft[] {
  const silence = (name: string, after: number, lengthMs: number): Draft => ({
    name,
    beat: 'xx+xx+xx',
    mora: null,
    surroundings: describeSilence(breaths, after),
    lengthMs,
  });
  return [
    silence('sil', -1, OPENING_SILENCE_MS),
    ...breaths.flatMap(({ phrases, pauseMs }, breath) => [
      ...phrases.flatMap(({ morae, accent }, phrase) => {
        const surroundings = describePhrase(breaths, breath, phrase);
        return morae.flatMap((mora, index) => {
          const beat = `${index + 1 - accent}+${index + 1}+${morae.length - index}`;
          return [mora.consonant, mora.vowel]
            .filter(Boolean)
            .map((name) => ({ name, beat, mora, surroundings }));
        });
      }),
      silence(breath === breaths.length - 1 ? 'sil' : 'pau', breath, pauseMs),
    ]),
  ];
}

/** The next other word on that side, also beyond a silence. */
function wordBeside(sounds: readonly Draft[], index: number, step: 1 | -1): WordCode {
  const here = sounds[index]?.mora?.place;
  for (let other = index + step; sounds[other]; other += step) {
    const mora = sounds[other]?.mora;
    if (mora && mora.place !== here) return mora.word;
  }
  return NO_WORD;
}

/**
 * The phrases and breaths around a phrase, and its place among them, counted from both ends. `xx` stands where there is
 * nothing, and in the few fields that no voice asks for.
 */
function describePhrase(breaths: readonly Breath[], breath: number, phrase: number): string {
  const phrases = breaths[breath]?.phrases ?? [];
  const inBreath = countBeats(phrases.slice(0, phrase));
  const before = breaths.slice(0, breath).flatMap(({ phrases }) => phrases);
  const all = breaths.flatMap(({ phrases }) => phrases);
  const beats = countBeats(before);
  return [
    `E:${shapeOf(phrases[phrase - 1] ?? before.at(-1))}!xx_xx-${joined(phrases[phrase - 1], before.at(-1))}`,
    `F:${shapeOf(phrases[phrase])}#xx_xx@${phrase + 1}_${phrases.length - phrase}|${inBreath + 1}_${countBeats(phrases) - inBreath}`,
    `G:${shapeOf(phrases[phrase + 1] ?? breaths[breath + 1]?.phrases[0])}%xx_xx-${joined(phrases[phrase + 1], breaths[breath + 1])}`,
    `H:${sizeOf(breaths[breath - 1])}`,
    `I:${phrases.length}-${countBeats(phrases)}@${breath + 1}+${breaths.length - breath}&${before.length + 1}-${all.length - before.length}|${beats + 1}+${countBeats(all) - beats}`,
    `J:${sizeOf(breaths[breath + 1])}`,
    describeSentence(breaths),
  ].join('/');
}

function describeSilence(breaths: readonly Breath[], after: number): string {
  const [before, next] = [breaths[after], breaths[after + 1]];
  return [
    `E:${shapeOf(before?.phrases.at(-1))}!xx_xx-xx`,
    'F:xx_xx#xx_xx@xx_xx|xx_xx',
    `G:${shapeOf(next?.phrases[0])}%xx_xx-xx`,
    `H:${sizeOf(before)}`,
    'I:xx-xx@xx+xx&xx-xx|xx+xx',
    `J:${sizeOf(next)}`,
    describeSentence(breaths),
  ].join('/');
}

function describeSentence(breaths: readonly Breath[]): string {
  const phrases = breaths.flatMap(({ phrases }) => phrases);
  return `K:${breaths.length}+${phrases.length}-${countBeats(phrases)}`;
}

/** 1 beside a phrase of the same breath, 0 across a silence. */
const joined = (neighbour: Phrase | undefined, beyond: unknown) => (neighbour ? 1 : beyond ? 0 : 'xx');

const shapeOf = (phrase: Phrase | undefined) =>
  phrase ? `${phrase.morae.length}_${phrase.accent}` : 'xx_xx';

const sizeOf = (breath: Breath | undefined) =>
  breath ? `${breath.phrases.length}_${countBeats(breath.phrases)}` : 'xx_xx';

const countBeats = (phrases: readonly Phrase[]) => phrases.reduce((sum, { morae }) => sum + morae.length, 0);
