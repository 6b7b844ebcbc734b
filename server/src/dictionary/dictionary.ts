import {
  isKanjiCharacter,
  isSameKanaReading,
  type JlptLevel,
  normalizeJapaneseLookupKey,
} from '@wendle/common';
import { buildEntry, buildKanjiEntry } from './build-entries';
import { type Entry, type Reading, writtenOfEntryId } from './entry';
import { readExplainedWords, readLevelLists } from './explained-words';
import { explainGrammar, readGrammarWords } from './grammar-words';
import { findKanji } from './kanji-facts';
import { joinExplanations } from './known-words';
import { readMeanings } from './meanings';
import { findRareWord } from './rare-words';
import type { WordClass } from './word-class';
import { readWordList } from './word-list';

export interface Dictionary {
  /** Common words, the ones that a learner should know first in front. */
  entries: readonly Entry[];
  /** By any spelling, or else by its sound: はし finds 橋. */
  find(text: string): Entry | null;
  /** The word that stands in a text, by all that is known of it there. */
  meet(text: string, met: MetWord): KnownReading | null;
  findById(id: string): Entry | null;
  /** Every common word of that sound. */
  findByReading(reading: string): readonly Entry[];
  /** Common words that are written with the character. */
  findByCharacter(character: string): readonly Entry[];
  ofLevel(level: JlptLevel): readonly Entry[];
  /** That reading of the word; null when it has none like it. */
  readingOf(entry: Entry, reading: string): Reading | null;
  /** The beat after which the voice falls in that reading of the word, 0 when it never does; null when unknown. */
  accentOf(written: string, reading: string): number | null;
}

export interface MetWord {
  reading?: string;
  wordClass?: WordClass;
}

export interface KnownReading {
  entry: Entry;
  known: Reading;
}

let dictionary: Promise<Dictionary> | undefined;

/** Reads the dictionary once for the life of the process. */
export function loadDictionary(): Promise<Dictionary> {
  dictionary ??= openDictionary();
  return dictionary;
}

async function openDictionary(): Promise<Dictionary> {
  const [listed, explained, levels, meanings, grammarWords] = await Promise.all([
    readWordList(),
    readExplainedWords(),
    readLevelLists(),
    readMeanings(),
    readGrammarWords(),
  ]);
  const words = joinExplanations(listed, explained, levels);
  const byForm = groupBy(words, ({ forms: [form] }) => [form]);
  const guests = groupBy(words, ({ forms: [, ...others] }) => others.filter((form) => byForm.has(form)));
  const entries = [...byForm]
    .map(([form, own]) => {
      // 辛い is read からい, but つらい is written so too.
      const others = guests.get(form)?.filter((guest) => !own.some((word) => isSameSound(word, guest))) ?? [];
      return explainGrammar(buildEntry([...own, ...others], meanings), grammarWords);
    })
    .sort((a, b) => a.rank - b.rank);

  const byWritten = new Map(entries.map((entry) => [entry.written, entry]));
  const byVariant = groupBy(entries, ({ variants }) => variants);
  const byReading = groupBy(entries, ({ written }) =>
    (byForm.get(written) ?? []).map(({ reading }) => normalizeJapaneseLookupKey(reading)),
  );
  const byCharacter = groupBy(entries, ({ written }) => Array.from(written).filter(isKanjiCharacter));
  const byLevel = groupBy(entries, ({ level }) => (level ? [level] : []));

  const findSpelled = (text: string): readonly Entry[] => {
    const written = byWritten.get(text);
    // A character has its own page before that of a word that is seldom written so.
    const kanji = isKanjiCharacter(text) ? findKanji(text) : null;
    const spelled = kanji ? [] : (byVariant.get(text) ?? []);
    return [
      ...(written ? [written] : []),
      ...(kanji && !written ? [buildKanjiEntry(kanji)] : []),
      ...spelled,
    ];
  };
  const findAll = (text: string): readonly Entry[] => {
    const spelled = findSpelled(text);
    if (spelled.length > 0) return spelled;
    const sounding = byReading.get(normalizeJapaneseLookupKey(text));
    if (sounding) return sounding;
    const rare = findRareWord(text);
    return rare ? [buildEntry(rare, meanings)] : [];
  };
  const find = (text: string): Entry | null => findAll(text)[0] ?? null;

  return {
    entries,
    find,
    meet(text, { reading, wordClass }) {
      const known = findAll(text).flatMap((entry) => entry.readings.map((known) => ({ entry, known })));
      const sounding = known.filter((word) => !reading || isSameKanaReading(word.known.reading, reading));
      const fitting = wordClass && sounding.filter((word) => wordClass.test(word.known.tags));
      return fitting?.[0] ?? sounding[0] ?? known[0] ?? null;
    },
    findById(id) {
      const text = writtenOfEntryId(id);
      return text ? find(text) : null;
    },
    findByReading: (reading) => byReading.get(normalizeJapaneseLookupKey(reading)) ?? [],
    findByCharacter: (character) => byCharacter.get(character) ?? [],
    ofLevel: (level) => byLevel.get(level) ?? [],
    readingOf,
    accentOf(text, reading) {
      const readings = findSpelled(text).flatMap((entry) => readingOf(entry, reading) ?? []);
      return readings[0]?.accent ?? null;
    },
  };
}

const readingOf = ({ readings }: Entry, reading: string): Reading | null =>
  readings.find((candidate) => isSameKanaReading(candidate.reading, reading)) ?? null;

const isSameSound = (a: { reading: string }, b: { reading: string }) =>
  isSameKanaReading(a.reading, b.reading);

function groupBy<Item, Key>(
  items: readonly Item[],
  keysOf: (item: Item) => readonly Key[],
): Map<Key, [Item, ...Item[]]> {
  const groups = new Map<Key, [Item, ...Item[]]>();
  for (const item of items) {
    for (const key of keysOf(item)) {
      const group = groups.get(key);
      if (!group) groups.set(key, [item]);
      else if (group.at(-1) !== item) group.push(item);
    }
  }
  return groups;
}
