import { type StoredJapaneseToken, sliceStoredTokens } from '@wendle/common';
import type { Content } from './load-content';
import type { StorySegment } from './story';
import { type Translations, translate } from './translations';

/** A sentence of a story, to show a word at work. */
export interface ExampleSentence {
  id: string;
  textJa: string;
  tokens: StoredJapaneseToken[];
  translation: Translations;
}

/** Every sentence of the library, those of the easiest versions first. */
export function readExampleSentences({ stories }: Pick<Content, 'stories'>): ExampleSentence[] {
  return stories
    .flatMap(({ versions }) => versions)
    .sort((a, b) => b.jlptLevel.localeCompare(a.jlptLevel))
    .flatMap(({ segments }) => segments.flatMap(toSentences));
}

/** A segment whose translations all have as many sentences as the text is cut; any other stays whole. */
function toSentences(segment: StorySegment): ExampleSentence[] {
  const { id, textJa, tokens, translation } = segment;
  const texts = textJa.match(JAPANESE_SENTENCE) ?? [];
  const translated = translate((language) => translation[language]);
  const parts = new Map(
    Object.entries(translated).map(([language, text]) => [language, splitTranslation(text)]),
  );
  const isAligned = [...parts.values()].every(({ length }) => length === texts.length);
  const whole: ExampleSentence = { id, textJa, tokens, translation };
  if (texts.length < 2 || !isAligned || texts.join('') !== textJa) return [whole];

  let start = 0;
  const sentences: ExampleSentence[] = [];
  for (const [index, text] of texts.entries()) {
    const sentenceTokens = sliceStoredTokens(tokens, start, start + text.length);
    if (!sentenceTokens) return [whole];
    sentences.push({
      id: `${id}-${index + 1}`,
      textJa: text,
      tokens: sentenceTokens,
      translation: translate((language) => parts.get(language)?.[index] ?? ''),
    });
    start += text.length;
  }
  return sentences;
}

/** Speech in 「」 stays with its sentence. */
const JAPANESE_SENTENCE = /(?:「[^」]*」|[^。！？「])+(?:[。！？]+|$)|「[^」]*」$/g;

/** Up to a mark that ends a sentence, with the quotation marks that close behind it. */
const splitTranslation = (text: string): string[] =>
  (text.match(/.+?(?:[.!?…]+["”’»)]*(?=\s|$)|[。！？]+[」”’）]*|$)/gs) ?? [])
    .map((sentence) => sentence.trim())
    .filter(Boolean);
