import type { Breath, Phrase, PhraseMora } from './breaths';
import { NO_WORD, type WordCode } from './word-codes';

export interface LabelledSound {
  /** In the form of the labels that the voices were trained with: all that they ask about a sound. */
  label: string;
  /** Where its word stands in the text; null in a silence. */
  place: number | null;
  pauseMs?: number;
}

/** So little that a tap is answered at once. */
export const OPENING_SILENCE_MS = 25;

/** The sounds of one sentence, with silence at both ends. */
export function labelSounds(breaths: readonly Breath[]): LabelledSound[] {
  const sounds = toSounds(breaths);
  return sounds.map(({ mora, pauseMs }, index) => ({
    label: writeLabel(sounds, index, breaths),
    place: mora?.place ?? null,
    ...(pauseMs !== undefined && { pauseMs }),
  }));
}

interface Sound {
  name: string;
  /** The breath that it belongs to, or the one after a silence. */
  breath: number;
  /** Null in a silence. */
  phrase: number | null;
  beat: number;
  mora: PhraseMora | null;
  pauseMs?: number;
}

function toSounds(breaths: readonly Breath[]): Sound[] {
  const silence = (name: string, breath: number, pauseMs: number): Sound => {
    return { name, breath, phrase: null, beat: 0, mora: null, pauseMs };
  };
  return [
    silence('sil', 0, OPENING_SILENCE_MS),
    ...breaths.flatMap(({ phrases, pauseMs }, breath) => [
      ...phrases.flatMap(({ morae }, phrase) =>
        morae.flatMap((mora, beat) =>
          [mora.consonant, mora.vowel].filter(Boolean).map((name) => ({ name, breath, phrase, beat, mora })),
        ),
      ),
      silence(breath === breaths.length - 1 ? 'sil' : 'pau', breath + 1, pauseMs),
    ]),
  ];
}

/**
 * The sound between its neighbours, then its beat, the words and phrases around it, and its place in the sentence.
 * `xx` stands where there is nothing, and in the few fields that no voice asks for.
 */
function writeLabel(sounds: readonly Sound[], index: number, breaths: readonly Breath[]): string {
  const sound = sounds[index];
  if (!sound) return '';
  const { breath, phrase, beat, mora } = sound;
  const name = (offset: number) => sounds[index + offset]?.name ?? 'xx';
  const phrases = breaths[breath]?.phrases ?? [];
  const here = phrase === null ? undefined : phrases[phrase];
  const before = (phrase && phrases[phrase - 1]) || breaths[breath - 1]?.phrases.at(-1);
  const after = phrases[phrase === null ? 0 : phrase + 1] ?? breaths[breath + 1]?.phrases[0];

  const [lastKind, lastConjugation, lastForm] = wordBeside(sounds, index, -1);
  const [kind, conjugation, form] = mora?.word ?? NO_WORD;
  const [nextKind, nextConjugation, nextForm] = wordBeside(sounds, index, 1);
  // 1 where one phrase follows the other without a silence.
  const joined = (other: Phrase | undefined) => (here && other ? Number(phrases.includes(other)) : 'xx');

  return [
    `${name(-2)}^${name(-1)}-${sound.name}+${name(1)}=${name(2)}`,
    `A:${here ? `${beat + 1 - here.accent}+${beat + 1}+${here.morae.length - beat}` : 'xx+xx+xx'}`,
    `B:${lastKind}-${lastConjugation}_${lastForm}`,
    `C:${kind}_${conjugation}+${form}`,
    `D:${nextKind}+${nextConjugation}_${nextForm}`,
    `E:${shapeOf(before)}!xx_xx-${joined(before)}`,
    `F:${shapeOf(here)}#xx_xx@${phrase === null ? 'xx_xx|xx_xx' : placeInBreath(phrases, phrase)}`,
    `G:${shapeOf(after)}%xx_xx-${joined(after)}`,
    `H:${sizeOf(breaths[breath - 1])}`,
    `I:${here ? placeInSentence(breaths, breath) : 'xx-xx@xx+xx&xx-xx|xx+xx'}`,
    `J:${sizeOf(breaths[here ? breath + 1 : breath])}`,
    `K:${breaths.length}+${phrasesOf(breaths).length}-${countMorae(phrasesOf(breaths))}`,
  ].join('/');
}

/** The next other word on that side, also beyond a silence. */
function wordBeside(sounds: readonly Sound[], index: number, step: 1 | -1): WordCode {
  const here = sounds[index]?.mora?.place;
  for (let other = index + step; sounds[other]; other += step) {
    const mora = sounds[other]?.mora;
    if (mora && mora.place !== here) return mora.word;
  }
  return NO_WORD;
}

const shapeOf = (phrase: Phrase | undefined) =>
  phrase ? `${phrase.morae.length}_${phrase.accent}` : 'xx_xx';

const sizeOf = (breath: Breath | undefined) =>
  breath ? `${breath.phrases.length}_${countMorae(breath.phrases)}` : 'xx_xx';

const phrasesOf = (breaths: readonly Breath[]) => breaths.flatMap(({ phrases }) => phrases);

const countMorae = (phrases: readonly Phrase[]) => phrases.reduce((sum, { morae }) => sum + morae.length, 0);

/** By phrases and by beats, from the front and from the back. */
function placeInBreath(phrases: readonly Phrase[], phrase: number): string {
  const before = countMorae(phrases.slice(0, phrase));
  return `${phrase + 1}_${phrases.length - phrase}|${before + 1}_${countMorae(phrases) - before}`;
}

function placeInSentence(breaths: readonly Breath[], breath: number): string {
  const here = breaths[breath]?.phrases ?? [];
  const before = phrasesOf(breaths.slice(0, breath));
  const all = phrasesOf(breaths);
  const phrases = `${before.length + 1}-${all.length - before.length}`;
  const morae = `${countMorae(before) + 1}+${countMorae(all) - countMorae(before)}`;
  return `${here.length}-${countMorae(here)}@${breath + 1}+${breaths.length - breath}&${phrases}|${morae}`;
}
