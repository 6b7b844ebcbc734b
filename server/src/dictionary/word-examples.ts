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

const MOST_EXAMPLES = 6;
/** Longer ones bury the word. */
const LONGEST_EXAMPLE = 70;

/** Sentences of the library that use the word in any form and spelling, the easiest first. */
export function findExamples(
  { dictionary, sentences }: { dictionary: Dictionary; sentences: readonly ExampleSentence[] },
  word: string,
  language: PrimaryLanguageCode,
  reading?: string,
): VocabularyExample[] {
  const spellings = spellingsOf(dictionary, word);
  const examples: VocabularyExample[] = [];
  for (const sentence of sentences) {
    if (sentence.textJa.length > LONGEST_EXAMPLE) continue;
    const [found] = spellings.flatMap((spelling) => {
      const read = readingAmong(cut(sentence), spelling);
      return read === null ? [] : { spelling, read };
    });
    if (!found || (reading && found.read && !isSameKanaReading(reading, found.read))) continue;
    const { id, textJa, tokens, translation } = sentence;
    examples.push({
      id,
      textJa,
      tokens: found.spelling === word ? tokens : tokens.map((token) => nameWord(token, found.spelling, word)),
      translationEn: translation[language],
      ...(found.read && { reading: found.read }),
    });
    if (examples.length === MOST_EXAMPLES) break;
  }
  return examples;
}

/** In kana only where no other word comes first to mind: にぎやか is 賑やか, but はし may be anything. */
function spellingsOf(dictionary: Dictionary, word: string): string[] {
  const entry = dictionary.find(word);
  if (!entry) return [word];
  const kana = entry.readings
    .map(({ reading }) => reading)
    .filter((reading) => dictionary.find(reading) === entry);
  return [...new Set([word, entry.written, ...entry.variants, ...kana])];
}

/** Screens mark the word by its dictionary form, so a word that is spelled in another way carries the one asked for. */
const nameWord = (token: StoredJapaneseToken, spelling: string, word: string): StoredJapaneseToken =>
  (token.lemma ?? token.surface) === spelling ? { ...token, lemma: word } : token;

const words = new WeakMap<ExampleSentence, JapaneseWord[]>();

function cut(sentence: ExampleSentence): JapaneseWord[] {
  const known = words.get(sentence) ?? wordsOf(sentence.tokens);
  words.set(sentence, known);
  return known;
}
