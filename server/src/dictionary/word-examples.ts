import {
  isSameKanaReading,
  type JapaneseWord,
  type PrimaryLanguageCode,
  type StoredJapaneseToken,
} from '@wendle/common';
import type { VocabularyExample } from '@wendle/common/contract';
import { readingAmong, wordsOf } from '../content/key-words';
import type { ExampleSentence } from '../content/read-examples';
import type { Dictionary } from './dictionary';
import { isSameWord } from './entry';

const MOST_EXAMPLES = 6;
/** Longer ones bury the word. */
const LONGEST_EXAMPLE = 70;

export interface Library {
  dictionary: Dictionary;
  sentences: readonly ExampleSentence[];
}

export interface FoundSentence {
  sentence: ExampleSentence;
  /** In which the word carries the dictionary form that was asked for. */
  tokens: StoredJapaneseToken[];
  /** Of the word there; empty when that can't be told. */
  reading: string;
}

/** Sentences of the library that use the word in any form and spelling, the easiest first. */
export function findExamples(
  library: Library,
  word: string,
  language: PrimaryLanguageCode,
  reading?: string,
): VocabularyExample[] {
  const examples: VocabularyExample[] = [];
  for (const { sentence, tokens, reading: read } of sentencesWith(library, word, reading)) {
    const { id, textJa, translation } = sentence;
    examples.push({
      id,
      textJa,
      tokens,
      translationEn: translation[language],
      ...(read && { reading: read }),
    });
    if (examples.length === MOST_EXAMPLES) break;
  }
  return examples;
}

export function* sentencesWith(
  { dictionary, sentences }: Library,
  word: string,
  reading?: string,
): Generator<FoundSentence> {
  const spellings = spellingsOf(dictionary, word);
  const { wordsOfSentence, places } = indexOf(sentences);
  const known = new Set(spellings.flatMap((spelling) => places.get(spelling) ?? []));
  for (const [place, sentence] of sentences.entries()) {
    // A word that is cut in parts, such as お父さん, stands in no index.
    const mayHold = known.has(place) || spellings.some((spelling) => sentence.textJa.includes(spelling));
    if (!mayHold || sentence.textJa.length > LONGEST_EXAMPLE) continue;
    const words = wordsOfSentence[place] ?? [];
    const [found] = spellings.flatMap((spelling) => {
      const read = readingAmong(words, spelling);
      return read === null ? [] : { spelling, read };
    });
    if (!found || (reading && found.read && !isSameKanaReading(reading, found.read))) continue;
    const tokens =
      found.spelling === word
        ? sentence.tokens
        : sentence.tokens.map((token) => nameWord(token, found.spelling, word));
    yield { sentence, tokens, reading: found.read };
  }
}

/** In kana only where no other word comes first to mind: にぎやか is 賑やか, but はし may be anything. */
export function spellingsOf(dictionary: Dictionary, word: string): string[] {
  const entry = dictionary.find(word);
  if (!entry) return [word];
  const kana = entry.readings
    .map(({ reading }) => reading)
    .filter((reading) => {
      const found = dictionary.find(reading);
      return found && isSameWord(found, entry);
    });
  return [...new Set([word, entry.written, ...entry.variants, ...kana])];
}

/** Screens mark the word by its dictionary form, so a word that is spelled in another way carries the one asked for. */
const nameWord = (token: StoredJapaneseToken, spelling: string, word: string): StoredJapaneseToken =>
  (token.lemma ?? token.surface) === spelling ? { ...token, lemma: word } : token;

interface SentenceIndex {
  wordsOfSentence: JapaneseWord[][];
  /** Where each dictionary form occurs. */
  places: ReadonlyMap<string, number[]>;
}

const indexes = new WeakMap<readonly ExampleSentence[], SentenceIndex>();

function indexOf(sentences: readonly ExampleSentence[]): SentenceIndex {
  const known = indexes.get(sentences);
  if (known) return known;
  const wordsOfSentence = sentences.map(({ tokens }) => wordsOf(tokens));
  const places = new Map<string, number[]>();
  for (const [place, words] of wordsOfSentence.entries()) {
    for (const { lemma } of words) {
      const others = places.get(lemma);
      if (others) others.push(place);
      else places.set(lemma, [place]);
    }
  }
  const index = { wordsOfSentence, places };
  indexes.set(sentences, index);
  return index;
}
