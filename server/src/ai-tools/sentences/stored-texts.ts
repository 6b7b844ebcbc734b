import {
  CONTENT_TRANSLATION_LANGUAGE_CODES,
  countSentences,
  JLPT_LEVELS,
  type JlptLevel,
  type SentenceLength,
} from '@wendle/common';
import { sentencesOf } from '../../content/example-sentences';
import type { Content } from '../../content/load-content';
import type { ExampleSentence } from '../../content/read-examples';
import { type Library, sentencesWith } from '../../dictionary/word-examples';
import type { KnownTexts } from '../comparison/known-texts';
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

/** Sentences of the library with all the words, or stretches of a story, the nearest to the level first. */
export function* findStoredTexts(
  stores: Stores,
  words: readonly PickedWord[],
  length: SentenceLength,
  level: JlptLevel,
): Generator<ReadText[]> {
  const holders = words.map(
    ({ text, reading }) =>
      new Set([...sentencesWith(stores, text, reading)].map(({ sentence }) => sentence.id)),
  );
  const found =
    length === 'sentence' ? findSentences(stores, holders, level) : findStretches(stores, holders, level);
  // Their links are looked up only for the one that is taken.
  for (const sentences of found) yield sentences.map((sentence) => read(stores, sentence));
}

const MOST_SEPARATE = 8;

/** For words that no text unites: a sentence of its own for each, all polite or all plain where that can be. */
export function* findSeparateTexts(
  stores: Stores,
  words: readonly PickedWord[],
  level: JlptLevel,
): Generator<ReadText[]> {
  const found = words.map(({ text, reading }) => {
    const holders = new Set([...sentencesWith(stores, text, reading)].map(({ sentence }) => sentence.id));
    return findSentences(stores, [holders], level)
      .flat()
      .sort((a, b) => rankOf(a) - rankOf(b));
  });
  if (found.some(({ length }) => length === 0)) return;
  const ofStyle = (isPolite: boolean) =>
    found.map((sentences) => sentences.filter(({ textJa }) => POLITE.test(textJa) === isPolite));
  const styles = [ofStyle(true), ofStyle(false)].filter((some) => some.every(({ length }) => length > 0));
  for (const some of [...styles, found]) {
    for (let index = 0; index < MOST_SEPARATE; index++) {
      const chosen = some.flatMap((sentences) => sentences[index % sentences.length] ?? []);
      yield [...new Set(chosen)].map((sentence) => read(stores, sentence));
    }
  }
}

const POLITE = /(?:ます|です|ました|でした|ません|ましょう|でしょう|ください)[かねよ]*。$/;

/** For each word, the sentences that hold it. */
type Holders = readonly ReadonlySet<string>[];

const findSentences = ({ sentences }: Stores, holders: Holders, level: JlptLevel): ExampleSentence[][] =>
  sentences
    .filter(({ id }) => holders.every((ids) => ids.has(id)))
    .filter((sentence) => rankOf(sentence) === 0 || countSentences(sentence.textJa) === 1)
    .filter(({ textJa }) => standsAlone(textJa))
    .sort((a, b) => distance(a.jlptLevel, level) - distance(b.jlptLevel, level) || rankOf(a) - rankOf(b))
    .map((sentence) => [sentence]);

const findStretches = ({ content }: Stores, holders: Holders, level: JlptLevel): ExampleSentence[][] =>
  content.stories
    .filter(({ speakers }) => speakers === null)
    .flatMap(({ versions }) => versions)
    .sort((a, b) => distance(a.jlptLevel, level) - distance(b.jlptLevel, level))
    .flatMap((version) => {
      const sentences = sentencesOf(version);
      return sentences.flatMap((_, start) => {
        const stretch = [3, 4, 5]
          .map((count) => sentences.slice(start, start + count))
          .find((some) => some.length >= 3 && holders.every((ids) => some.some(({ id }) => ids.has(id))));
        const length = stretch?.reduce((sum, { textJa }) => sum + textJa.length, 0) ?? Infinity;
        return stretch?.[0] && length <= LONGEST_STRETCH && standsAlone(stretch[0].textJa) ? [stretch] : [];
      });
    });

const LONGEST_STRETCH = 180;

/** Not when it only makes sense behind another one. */
const standsAlone = (text: string): boolean =>
  !/^(?:それ|そして|そこ|その|そんな|でも|しかし|すると|だが|だから|ですから|ところが|これ|この|彼|また|一方|けれど|ただ|だれも|返事|中には|「)/.test(
    text,
  ) && !/(?:だろう|のである|から(?:だ|です))。$/.test(text);

/** At the level itself, then the easier ones, then the harder. */
function distance(found: JlptLevel, wanted: JlptLevel): number {
  const steps = JLPT_LEVELS.indexOf(found) - JLPT_LEVELS.indexOf(wanted);
  return steps > 0 ? steps + JLPT_LEVELS.length : -steps;
}

/** Examples were written to stand by themselves. */
const rankOf = ({ id }: ExampleSentence) => (id.startsWith('example-') ? 0 : 1);

const read = ({ knownTexts }: Stores, sentence: ExampleSentence): ReadText => ({
  text: sentence.textJa,
  tokens: sentence.tokens,
  translations: sentence.translation,
  alignments: CONTENT_TRANSLATION_LANGUAGE_CODES.map((language) => knownTexts.align(sentence, language)),
});
