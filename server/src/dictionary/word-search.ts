import {
  containsJapanese,
  containsKanji,
  isKanaText,
  isSameKanaReading,
  type PrimaryLanguageCode,
} from '@wendle/common';
import type { SearchVocabularyHit } from '@wendle/common/contract';
import type { Dictionary } from './dictionary';
import { type Entry, entryId, meaningOf, type Reading } from './entry';
import { findInflected, findSpoken, isWordItself, type WordSources } from './named-words';
import { openRareWords } from './rare-kana-words';
import { indexOf, type SearchIndex } from './search-index';
import { hasKana, isToldBy, likenessTo, meaningSearches, oneOf, SCORES, type Search } from './search-scores';
import { looseRomajiToHiragana } from './sound-key';

/**
 * Words that a text may mean: those that it is, in any form; those that mean it by themselves; those that sound so;
 * and then what is only like it.
 */
export async function searchWords(
  sources: WordSources,
  text: string,
  language: PrimaryLanguageCode,
): Promise<Entry[]> {
  const asked = text.trim();
  if (asked === '') return [];
  const { dictionary } = sources;
  const isJapanese = containsJapanese(asked);
  const kana = isJapanese ? asked : (looseRomajiToHiragana(asked) ?? '');
  const forms = isJapanese ? await findInflected(sources, asked) : await findSpoken(dictionary, kana);
  const isWord = isWordItself(dictionary, kana, { isRomaji: !isJapanese });
  const searches = [
    likenessTo(asked, language),
    // Chinese readers ask in kanji, too.
    ...(hasKana(asked) ? [] : meaningSearches(asked, language)),
    oneOf(forms, isWord ? SCORES.unlikelyForm : SCORES.form + (isJapanese ? 0 : SCORES.sound)),
  ];
  // 要る has a page, though the word is mostly written いる.
  const page = containsKanji(asked) ? dictionary.find(asked) : null;
  const found = rank(dictionary, searches, page ? [page, ...forms] : forms);
  return found.length > 0 || isJapanese || kana === '' ? found : findInflected(sources, kana);
}

/** Words that mean the text: those told by it alone first, then those whose meaning holds it. */
export const searchMeanings = (
  dictionary: Dictionary,
  text: string,
  language: PrimaryLanguageCode,
): Entry[] => rank(dictionary, meaningSearches(text, language));

/** Best score first; equal ones keep the dictionary's order, which has common words in front. */
function rank(
  { entries, find }: Dictionary,
  searches: readonly Search[],
  others: readonly Entry[] = [],
): Entry[] {
  const placesIn = (index: SearchIndex) =>
    [...new Set(searches.flatMap((search) => search.candidates(index)))].sort((a, b) => a - b);
  const common = placesIn(indexOf(entries))
    .flatMap((place) => entries[place] ?? [])
    .map((entry) => others.find(({ id }) => id === entry.id) ?? entry);
  const found = new Set([...common, ...others]);
  const rareWords = openRareWords();
  const rare = placesIn(rareWords.index).flatMap(
    (place) => find(rareWords.words[place]?.forms[0] ?? '') ?? [],
  );
  const ranked = [...new Set([...found, ...rare])]
    .map((entry) => {
      const score = Math.min(...searches.map(({ scoreOf }) => scoreOf(entry)));
      return { entry, score: found.has(entry) ? score : scoreOfRare(score) };
    })
    .filter(({ score }) => Number.isFinite(score))
    .sort((a, b) => a.score - b.score);
  // A word that is found under two spellings is shown under the better one.
  const words = new Map([...ranked].reverse().map(({ entry }) => [entry.readings[0], entry]));
  return ranked.flatMap(({ entry }) => (words.get(entry.readings[0]) === entry ? entry : []));
}

/** What is asked for by its name comes behind common words that have such a form, and all else behind everything. */
const scoreOfRare = (score: number): number =>
  score <= SCORES.rarelySpelled ? SCORES.rarelySpelled : score + 2 * SCORES.mention;

/**
 * `asked` is what was searched: a word found by the sound or meaning of another of its readings opens with that one.
 * A text that is no entry is a candidate for one.
 */
export function toWordHit(
  entry: Entry | string,
  language: PrimaryLanguageCode,
  asked = '',
): SearchVocabularyHit {
  if (typeof entry === 'string') {
    return { id: entryId(entry), written: entry, reading: '', definitionEn: '', candidate: true };
  }
  const [main] = entry.readings;
  const sound = isKanaText(asked) ? asked : looseRomajiToHiragana(asked);
  const heard = entry.readings.filter(({ reading }) => sound !== null && isSameKanaReading(reading, sound));
  const likely = heard.length > 0 ? heard : entry.readings;
  // "Gold" is 金 read きん, and "money" かね.
  const isMeant = (known: Reading) => asked !== entry.written && isToldBy(known, language, asked);
  const shown = likely.find(isMeant) ?? likely[0] ?? main;
  const { reading, level } = shown;
  return {
    id: entry.id,
    written: entry.written,
    reading,
    ...(reading !== main.reading && { variantReading: reading }),
    definitionEn: meaningOf(shown, language).text,
    // A row can't say that a level is guessed.
    ...(level && { jlptLevel: level }),
    candidate: false,
  };
}
