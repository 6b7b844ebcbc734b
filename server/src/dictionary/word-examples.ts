import {
  containsKanji,
  isKanaOnly,
  isKanjiCharacter,
  isSameKanaReading,
  type JapaneseWord,
  type PrimaryLanguageCode,
  type StoredJapaneseToken,
  sliceStoredTokens,
} from '@wendle/common';
import type { VocabularyExample } from '@wendle/common/contract';
import { readingAmong, wordsOf } from '../content/key-words';
import type { ExampleSentence } from '../content/read-examples';
import type { Dictionary } from './dictionary';
import { CHARACTER_TAGS, type Entry, isSameWord, type Reading } from './entry';
import { wordClassOf } from './word-class';
import { wordAt } from './word-in-text';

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
  /** Of the word there, in its dictionary form. */
  spelling: string;
}

/** Sentences of the library that use the word in any form and spelling, the easiest first for each reading. */
export function findExamples(
  library: Library,
  word: string,
  language: PrimaryLanguageCode,
  reading?: string,
): VocabularyExample[] {
  // こんにちは is no 今日は.
  const asked = reading ?? (isKanaOnly(word) ? word : undefined);
  const [first] = library.dictionary.find(word)?.readings ?? [];
  const main = asked ?? first?.reading ?? '';
  // 高 is met in 高い.
  if (first?.tags === CHARACTER_TAGS && first.written !== word && isSameKanaReading(first.reading, main)) {
    return findExamples(library, first.written, language, main).map((example) => ({
      ...example,
      tokens: example.tokens?.map((token) => nameWord(token, first.written, word)),
    }));
  }
  const examples: VocabularyExample[] = [];
  const others: VocabularyExample[] = [];
  for (const { sentence, tokens, reading: read } of sentencesWith(library, word, asked)) {
    const { id, textJa, translation } = sentence;
    const found = read === '' || isSameKanaReading(read, main) ? examples : others;
    if (found.length < MOST_EXAMPLES) {
      const translationEn = translation[language];
      found.push({ id, textJa, tokens, translationEn, ...(read && { reading: read }) });
    }
    if (examples.length === MOST_EXAMPLES) break;
  }
  return [...examples, ...others];
}

/**
 * In kana alone a word may be another than the first that is found: its entry tells. Other kanji tell another use, which
 * learners are taught to keep apart, as 初めて and 始めて: they only stand in where nothing is written as asked. So does
 * another word that is written and read alike.
 */
export function* sentencesWith(
  library: Library,
  word: string,
  reading?: string,
  entry = library.dictionary.find(word),
  meant = entry && ((reading && library.dictionary.readingOf(entry, reading)) || entry.readings[0]),
): Generator<FoundSentence> {
  const spellings = spellingsOf(library.dictionary, word, entry);
  const isAlike = (spelling: string) =>
    !containsKanji(word) ||
    Array.from(spelling).every((sign) => !isKanjiCharacter(sign) || word.includes(sign));
  let isFound = false;
  for (const found of sentencesSpelled(library, spellings.filter(isAlike), word, reading, entry, meant)) {
    if (entry && meant && showsTwin(library.dictionary, found, entry, meant)) continue;
    if (showsPhrase(library.dictionary, found)) continue;
    isFound = true;
    yield found;
  }
  if (!isFound) yield* sentencesSpelled(library, spellings, word, reading, entry, meant);
}

function* sentencesSpelled(
  { sentences }: Library,
  spellings: readonly string[],
  word: string,
  reading: string | undefined,
  entry: Entry | null,
  meant: Reading | null,
): Generator<FoundSentence> {
  const { wordsOfSentence, places } = indexOf(sentences);
  const known = new Set(spellings.flatMap((spelling) => places.get(spelling) ?? []));
  for (const [place, sentence] of sentences.entries()) {
    // A word that is cut in parts, such as お父さん, stands in no index.
    const mayHold = known.has(place) || spellings.some((spelling) => sentence.textJa.includes(spelling));
    if (!mayHold || sentence.textJa.length > LONGEST_EXAMPLE) continue;
    const words = wordsOfSentence[place] ?? [];
    const [found] = spellings.flatMap((spelling) => {
      const read = readingAmong(words, spelling);
      const isOther = entry && meant && !standsIn(sentence, entry, spelling, meant);
      return read === null || isOther || isPerson(sentence, spelling) ? [] : { spelling, read };
    });
    if (!found || (reading && found.read && !isSameKanaReading(reading, found.read))) continue;
    const tokens =
      found.spelling === word
        ? sentence.tokens
        : sentence.tokens.map((token) => nameWord(token, found.spelling, word));
    yield { sentence, tokens, reading: found.read, spelling: found.spelling };
  }
}

/**
 * What is spelled so may be no word there: 夜でも has no でも that means "but", しよう no 使用, よって no 夜 and
 * 思いながら no 思い. The tokens know, or the sentence names its word.
 */
function standsIn(
  { textJa, tokens }: ExampleSentence,
  { written, variants }: Entry,
  spelling: string,
  { tags }: Reading,
): boolean {
  const asOne = tokens.filter(({ surface, lemma }) => surface === spelling || lemma === spelling);
  if (asOne.length > 0) {
    const isSame = ({ surface, lemma = surface }: StoredJapaneseToken) =>
      [spelling, written, ...variants].includes(lemma);
    const isWord = (token: StoredJapaneseToken) =>
      isKanaOnly(spelling) ? isSame(token) && isOfKind(token, tags) : isSame(token) || token.pos !== '動詞';
    return /^exp/.test(tags) || asOne.some(isWord);
  }
  if (!isKanaOnly(spelling)) return true;
  // 使用 is no する with an ending.
  if (containsKanji(written)) return false;
  const start = textJa.indexOf(spelling);
  const parts = sliceStoredTokens(tokens, start, start + spelling.length) ?? [];
  // それから, ところで and ところが begin what they stand in.
  const isBeginning = start === 0 || /\p{P}/u.test(textJa.charAt(start - 1));
  return isBeginning || (parts.at(-1)?.pos !== '助詞' && !/\bconj\b/.test(tags));
}

/** フォークを二本 counts forks, and shows no book. */
function showsTwin(
  dictionary: Dictionary,
  { sentence: { tokens }, spelling }: FoundSentence,
  { readings }: Entry,
  meant: Reading,
): boolean {
  const twins = readings.filter((other) => other !== meant && other.reading === meant.reading);
  const places = tokens.filter(({ surface, lemma = surface }) => lemma === spelling);
  const isTwin = ({ start }: StoredJapaneseToken) => {
    const met = dictionary.meet(spelling, wordAt(tokens, start, spelling));
    return met !== null && twins.includes(met.known);
  };
  return twins.length > 0 && places.length > 0 && places.every(isTwin);
}

/** ください is taught as a phrase, and hardly shows what くださる is, as くださいました does. */
function showsPhrase(dictionary: Dictionary, { sentence: { tokens }, spelling }: FoundSentence): boolean {
  const places = tokens.flatMap(({ lemma }, index) => (lemma === spelling ? index : []));
  const isPhrase = (index: number) => {
    const surface = tokens[index]?.surface ?? '';
    const isWhole = surface !== spelling && tokens[index + 1]?.pos !== '助動詞';
    const isTold = ({ written, isTaught, type }: Entry) =>
      written === surface && isTaught && type === 'expression';
    return isWhole && dictionary.findByReading(surface).some(isTold);
  };
  return places.length > 0 && places.every(isPhrase);
}

function isOfKind(token: StoredJapaneseToken, tags: string): boolean {
  const { pos, posDetail = [], readingSource } = token;
  if (tags === '' || readingSource === 'editor') return true;
  if (pos === '動詞' || pos === '形容詞') return wordClassOf(token).test(tags);
  const isGrammar = pos === '助詞' || pos === '助動詞' || posDetail.includes('助動詞語幹');
  return isGrammar ? /\b(aux|cop|prt|suf)/.test(tags) : !/^v[15k]/.test(tags);
}

/** Mr. Mori is no forest, but 殿 behind his name is the word that it is. */
function isPerson({ tokens }: ExampleSentence, spelling: string): boolean {
  const places = tokens.filter(({ surface }) => surface === spelling);
  return (
    places.length > 0 &&
    places.every(({ posDetail = [] }) => posDetail.includes('人名') && !posDetail.includes('接尾'))
  );
}

/** Only where no other word comes first to mind: にぎやか is 賑やか, but はし may be anything, and 空く is not 開く. */
export function spellingsOf(dictionary: Dictionary, word: string, entry = dictionary.find(word)): string[] {
  if (!entry) return [word];
  const forms = [word, entry.written, ...entry.variants, ...entry.readings.map(({ reading }) => reading)];
  const clear = forms.filter((form) => {
    const found = dictionary.find(form);
    return found && isSameWord(found, entry);
  });
  return [...new Set(clear)];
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
