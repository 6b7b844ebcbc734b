import {
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  countSentences,
  JLPT_LEVELS,
  type JlptLevel,
  SENTENCE_BUILDER_MAX_CHARACTERS,
  type SentenceLength,
} from '@wendle/common';
import { sentencesOf } from '../../content/example-sentences';
import type { Content } from '../../content/load-content';
import type { ExampleSentence } from '../../content/read-examples';
import { type Library, sentencesWith } from '../../dictionary/word-examples';
import type { KnownTexts } from '../comparison/known-texts';
import { isPolite, speakPolitely } from './speak-politely';
import type { ReadText } from './write-texts';

interface Stores extends Library {
  content: Content;
  knownTexts: KnownTexts;
}

export interface PickedWord {
  text: string;
  /** As it was picked; any will do when it is missing. */
  reading?: string;
}

/**
 * Sentences of the library with all the words, or stretches of a story, the nearest to the level first: those that are
 * at most a level above it, or only the others.
 */
export function* findStoredTexts(
  stores: Stores,
  words: readonly PickedWord[],
  length: SentenceLength,
  level: JlptLevel,
  isNear: boolean,
): Generator<ReadText[]> {
  const holders = words.map((word) => holdersOf(stores, word));
  const sentence = length === 'sentence' ? findSentences(stores, holders, level) : [];
  const ceiling = JLPT_LEVELS.indexOf(level) + 1;
  // Their links are looked up only for the one that is taken.
  for (const sentences of [...sentence, ...findStretches(stores, holders, length, level)]) {
    const isWithin = sentences.every(({ jlptLevel }) => JLPT_LEVELS.indexOf(jlptLevel) <= ceiling);
    if (isWithin === isNear) yield sentences.map((sentence) => read(stores, sentence));
  }
}

const holdersOf = (stores: Stores, { text, reading }: PickedWord): ReadonlySet<string> =>
  new Set([...sentencesWith(stores, text, reading)].map(({ sentence }) => sentence.id));

const MOST_SEPARATE = 40;

/** For words that no text unites: as few sentences as hold them, all polite or all plain. */
export function* findSeparateTexts(
  stores: Stores,
  words: readonly PickedWord[],
  length: SentenceLength,
  level: JlptLevel,
): Generator<ReadText[]> {
  const holders = words.map((word) => holdersOf(stores, word));
  const found = stores.sentences.flatMap((sentence, place): Holder[] => {
    const held = holders.flatMap((ids, word) => (ids.has(sentence.id) ? word : []));
    return held.length > 0 && isWhole(sentence) ? [{ sentence, place, held }] : [];
  });
  found.sort((a, b) => compare(a.sentence, b.sentence, level));
  const most = length === 'sentence' ? 2 : 5;
  const covers = cover(found, words.length)
    .filter((cover) => cover.length <= most)
    .sort((a, b) => a.length - b.length || spreadOf(a) - spreadOf(b));
  for (const holders of covers.slice(0, MOST_SEPARATE)) {
    const texts = holders.map(({ sentence }) => read(stores, sentence));
    const isMixed = new Set(texts.map(({ text }) => isPolite(text))).size > 1;
    const told = isMixed ? texts.map(speakPolitely) : texts;
    if (told.every((text) => text !== null)) yield told;
  }
}

interface Holder {
  sentence: ExampleSentence;
  /** In the library, where those stand side by side that belong together. */
  place: number;
  /** The places of the words in it. */
  held: readonly number[];
}

/** As few sentences as hold all words: each one with most of them, and others as near to it as can be. */
function cover(found: readonly Holder[], count: number): Holder[][] {
  const mostOf = (left: readonly number[]): Holder[] => {
    const holds = ({ held }: Holder) => held.filter((word) => left.includes(word)).length;
    const most = Math.max(1, ...found.map(holds));
    return found.filter((holder) => holds(holder) === most);
  };
  const all = [...Array(count).keys()];
  return mostOf(all)
    .slice(0, MOST_FIRST)
    .flatMap((first) => {
      const chosen = [first];
      for (;;) {
        const left = all.filter((word) => !chosen.some(({ held }) => held.includes(word)));
        if (left.length === 0) return [chosen.sort((a, b) => a.place - b.place)];
        const distance = ({ place }: Holder) => Math.abs(place - first.place);
        const [next] = mostOf(left).sort((a, b) => distance(a) - distance(b));
        if (!next) return [];
        chosen.push(next);
      }
    });
}

const MOST_FIRST = 40;

const spreadOf = (holders: readonly Holder[]): number =>
  (holders.at(-1)?.place ?? 0) - (holders[0]?.place ?? 0);

/** For each word, the sentences that hold it. */
type Holders = readonly ReadonlySet<string>[];

const findSentences = ({ sentences }: Stores, holders: Holders, level: JlptLevel): ExampleSentence[][] =>
  sentences
    .filter((sentence) => holders.every((ids) => ids.has(sentence.id)) && isWhole(sentence))
    .sort((a, b) => compare(a, b, level))
    .map((sentence) => [sentence]);

/** One sentence that says all by itself. */
const isWhole = (sentence: ExampleSentence): boolean =>
  standsAlone(sentence) && (isExample(sentence) || countSentences(sentence.textJa) === 1);

const compare = (a: ExampleSentence, b: ExampleSentence, level: JlptLevel): number =>
  distance(a.jlptLevel, level) - distance(b.jlptLevel, level) || Number(isExample(b)) - Number(isExample(a));

const STRETCHES: Readonly<Record<SentenceLength, readonly number[]>> = {
  sentence: [2],
  paragraph: [3, 4, 5],
};

const findStretches = (
  { content }: Stores,
  holders: Holders,
  length: SentenceLength,
  level: JlptLevel,
): ExampleSentence[][] =>
  content.stories
    .filter(({ speakers }) => speakers === null)
    .flatMap(({ versions }) => versions)
    .sort((a, b) => distance(a.jlptLevel, level) - distance(b.jlptLevel, level))
    .flatMap((version) => {
      const sentences = sentencesOf(version);
      return sentences.flatMap((_, start) => {
        const stretch = STRETCHES[length]
          .map((count) => ({ count, some: sentences.slice(start, start + count) }))
          .find(
            ({ count, some }) =>
              some.length === count && holders.every((ids) => some.some(({ id }) => ids.has(id))),
          )?.some;
        const characters = stretch?.reduce((sum, { textJa }) => sum + textJa.length, 0) ?? Infinity;
        const isShort = characters <= SENTENCE_BUILDER_MAX_CHARACTERS[length];
        return stretch?.[0] && isShort && standsAlone(stretch[0]) ? [stretch] : [];
      });
    });

/** Not when it only makes sense behind another one. */
const standsAlone = (sentence: ExampleSentence): boolean =>
  !/^(?:そして|でも|しかし|すると|だが|だから|ですから|ところが|また|一方|けれど|ただ|だれも|返事|中には|「)|(?:だろう|のである|から(?:だ|です))。$/.test(
    sentence.textJa,
  ) &&
  (isExample(sentence) ||
    !/^(?:.{0,4}(?:その|この|それ|これ|あの)|そこ|そんな|彼|次の)/.test(sentence.textJa));

/** At the level itself, then the easier ones, then the harder. */
function distance(found: JlptLevel, wanted: JlptLevel): number {
  const steps = JLPT_LEVELS.indexOf(found) - JLPT_LEVELS.indexOf(wanted);
  return steps > 0 ? steps + JLPT_LEVELS.length : -steps;
}

/** Examples were written to stand by themselves. */
const isExample = ({ id }: ExampleSentence): boolean => id.startsWith('example-');

const read = ({ knownTexts }: Stores, sentence: ExampleSentence): ReadText => ({
  text: sentence.textJa,
  tokens: sentence.tokens,
  translations: sentence.translation,
  alignments: CONTENT_TRANSLATION_LANGUAGE_CODES.map((language) => knownTexts.align(sentence, language)),
});
