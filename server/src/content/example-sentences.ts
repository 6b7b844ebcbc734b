import { countSentences, getJlptLevelRank, type JlptLevel, sliceStoredTokens } from '@wendle/common';
import type { Content } from './load-content';
import type { ExampleSentence } from './read-examples';
import type { StorySegment, StoryVersion } from './story';
import { translate } from './translations';

/**
 * Every sentence of the library, the easiest first, and of these the ones that were written as examples. Paragraphs
 * that can't be cut make little sense without their story, and come last.
 */
export function readExampleSentences({
  examples,
  stories,
}: Pick<Content, 'examples' | 'stories'>): ExampleSentence[] {
  const told = stories.flatMap(({ versions }) => versions.flatMap(sentencesOf));
  const isSingle = ({ textJa }: ExampleSentence) => countSentences(textJa) === 1;
  return [
    ...easiestFirst([...examples, ...told.filter(isSingle)]),
    ...easiestFirst(told.filter((sentence) => !isSingle(sentence))),
  ];
}

const easiestFirst = (sentences: ExampleSentence[]): ExampleSentence[] =>
  sentences.sort((a, b) => getJlptLevelRank(a.jlptLevel) - getJlptLevelRank(b.jlptLevel));

/** A story's text, sentence by sentence. */
export const sentencesOf = ({ jlptLevel, segments }: StoryVersion): ExampleSentence[] =>
  segments.flatMap((segment) => toSentences(segment, jlptLevel));

/** A segment whose translations all have as many sentences as the text is cut; any other stays whole. */
function toSentences(segment: StorySegment, jlptLevel: JlptLevel): ExampleSentence[] {
  const { id, textJa, tokens, translation } = segment;
  const texts = splitJapanese(textJa);
  const translated = translate((language) => translation[language]);
  const parts = new Map(
    Object.entries(translated).map(([language, text]) => [
      language,
      splitTranslation(text).map((sentence) => sentence.trim()),
    ]),
  );
  // None are there in a language that is still being written.
  const isAligned = [...parts.values()].every(({ length }) => length === texts.length || length === 0);
  const whole: ExampleSentence = { id, jlptLevel, textJa, tokens, translation };
  if (texts.length < 2 || !isAligned || texts.join('') !== textJa) return [whole];

  let start = 0;
  const sentences: ExampleSentence[] = [];
  for (const [index, text] of texts.entries()) {
    const own = text.trim();
    const ownStart = start + text.indexOf(own);
    const sentenceTokens = sliceStoredTokens(tokens, ownStart, ownStart + own.length);
    if (!sentenceTokens) return [whole];
    sentences.push({
      id: `${id}-${index + 1}`,
      jlptLevel,
      textJa: own,
      tokens: sentenceTokens,
      translation: translate((language) => parts.get(language)?.[index] ?? ''),
    });
    start += text.length;
  }
  return sentences;
}

/** Speech in 「」 stays with its sentence. */
export const splitJapanese = (text: string): string[] =>
  text.match(/(?:「[^」]*」|[^。！？「])+(?:[。！？]+|$)|「[^」]*」$/g) ?? [];

/** Up to a mark that ends a sentence, with the quotation marks that close behind it and the blank that follows. */
export const splitTranslation = (text: string): string[] =>
  text.match(/\S.*?(?:[.!?…]+["”’»)]*(?=\s|$)|[。！？]+[」”’）]*|$)\s*/gsu) ?? [];
