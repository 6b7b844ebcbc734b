import {
  baseOfPotential,
  containsKatakana,
  getJlptLevelRank,
  hasKanji,
  isKanaOnly,
  isKanjiCharacter,
  isSameKanaReading,
  type JlptLevel,
  normalizeJapaneseLookupKey,
  toHiragana,
} from '@wendle/common';
import { ABLE_VERBS } from './able-verbs';
import {
  beginWithKanji,
  buildEntry,
  buildKanjiEntry,
  buildNumberEntry,
  joinEntries,
  toReading,
} from './build-entries';
import { withoutVoice } from './character-readings';
import { beginsWith, CHARACTER_TAGS, type Entry, type Reading, writtenOfEntryId } from './entry';
import { readExplainedWords, readLevelLists, readOtherWords, readWordParts } from './explained-words';
import { explainGrammar, readGrammarWords } from './grammar-words';
import { findKanji, type KanjiFacts } from './kanji-facts';
import { joinExplanations, type KnownWord } from './known-words';
import { readMeanings } from './meanings';
import { findRareWord } from './rare-words';
import type { WordClass } from './word-class';
import { readAccents, readWordList, sensesOf } from './word-list';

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
  /** Of the dictionary form. */
  reading?: string;
  /** As it stands in the text; the dictionary form begins alike. */
  spoken?: string;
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
  const [listed, explained, parts, others, levels, grammarWords, accents] = await Promise.all([
    readWordList(),
    readExplainedWords(),
    readWordParts(),
    readOtherWords(),
    readLevelLists(),
    readGrammarWords(),
    readAccents(),
  ]);
  const meanings = await readMeanings(others);
  const words = explainGrammar(
    joinExplanations(listed, [...explained, ...parts], others, levels),
    grammarWords,
  );
  const byForm = groupBy(words, ({ forms }) => forms);
  const byRareForm = groupBy(words, ({ rareForms }) => rareForms);
  const pages = new Map<string, Entry>();
  /** A word opens as it was asked for: 測る is not 計る, and 辛い is からい before it is つらい. */
  const openPage = (form: string): Entry | null => {
    const spelled = byForm.get(form) ?? byRareForm.get(form);
    const page = pages.get(form) ?? (spelled && buildEntry(form, spelled, meanings));
    if (page) pages.set(form, page);
    return page ?? null;
  };
  const entries = [...new Set(words.map(({ forms: [form] }) => form))]
    .flatMap((form) => openPage(form) ?? [])
    .sort((a, b) => a.rank - b.rank);

  const byReading = groupBy(words, ({ reading }) => [normalizeJapaneseLookupKey(reading)]);
  const byCharacter = groupBy(entries, ({ written }) => Array.from(written).filter(isKanjiCharacter));
  const byLevel = groupBy(entries, ({ level }) => (level ? [level] : []));
  /** Where the word comes first: 要る is mostly written いる, and that page is first of all "to be". */
  const openOwnPage = (word: KnownWord): Entry | null => {
    const [usual, ...others] = word.forms;
    const told = toReading(word, meanings);
    const isOwn = (form: string) => openPage(form)?.readings[0] === told;
    return openPage([usual, ...others.filter(hasKanji)].find(isOwn) ?? usual);
  };
  const findByReading = (reading: string): readonly Entry[] => {
    const sounding = byReading.get(normalizeJapaneseLookupKey(reading)) ?? [];
    const found = new Set(sounding.flatMap((word) => openOwnPage(word) ?? []));
    return [...found].sort((a, b) => a.rank - b.rank);
  };

  const joinedInKatakana = new Map<string, Entry>();
  /** Katakana means itself: ジム is no 事務, and カエル is the frog that is かえる. */
  const findKatakana = (text: string): Entry | null => {
    const inHiragana = openPage(toHiragana(text));
    // Nobody writes a particle so: カネ is money.
    const isWritten = inHiragana && isOwnSpelling(inHiragana) && !isMere(inHiragana);
    const own = openPage(text);
    // ガン is がん, cancer, before it is a gun, which we explain to nobody.
    const isUsual = isWritten && inHiragana.variants.includes(text) && inHiragana.readings[0].translations.en;
    if (!own || !isUsual || own.readings[0].translations.en) return own ?? (isWritten ? inHiragana : null);
    const both = joinedInKatakana.get(text) ?? {
      ...joinEntries(own, inHiragana, { isOwnFirst: false }),
      id: inHiragana.id,
    };
    joinedInKatakana.set(text, both);
    return both;
  };

  /** In kana a text means the word that a learner meets first: もの is 物 before it is a particle. */
  const findKana = (text: string): readonly Entry[] => {
    const named = containsKatakana(text) ? findKatakana(text) : null;
    if (named) return [named];
    const spelled = openPage(text);
    const placeOf = (entry: Entry) => {
      const rank = rankAs(entry, text);
      // Behind words of the next level that are written so, and a hard one behind all of these.
      if (entry !== spelled) return rank + (rank < RANK_OF_HARD_WORDS ? 150 : 1000);
      // The にくい of 食べにくい is no 憎い.
      const isEnding = /\badj-i suf\b/.test(entry.readings[0].tags);
      return (entry.isLevelListed || isEnding) && isOwnSpelling(entry) ? 0 : rank;
    };
    const found = new Set([...(spelled ? [spelled] : []), ...findByReading(text)]);
    return [...found].sort((a, b) => placeOf(a) - placeOf(b));
  };

  /** お約束 is 約束, which we explain, but お暇 is read otherwise than 暇, and お里 says something else than 里. */
  const isMerelyPolite = (text: string, { reading, definition }: KnownWord): boolean => {
    const [page] = /^[おご]\p{Script=Han}/u.test(text) ? findAll(text.slice(1)) : [];
    const [plain] = page?.readings ?? [];
    const [gloss] = sensesOf(definition)[0] ?? [];
    return (
      plain?.translations.en !== undefined &&
      /\bn\b/.test(plain.tags) &&
      isSameKanaReading(reading.slice(1), plain.reading) &&
      beginsWith(plain, gloss)
    );
  };

  const rarePages = new Map<string, Entry>();
  /** Kept, since a word is told by its page. */
  const openRarePage = (text: string): Entry | null => {
    const known = rarePages.get(text);
    const found = known ? null : findRareWord(text, accents);
    const words = found && isMerelyPolite(text, found[0]) ? null : found;
    // れしぴ is レシピ.
    const written = words?.some(({ forms, rareForms }) => [...forms, ...rareForms].includes(text))
      ? text
      : words?.[0].forms[0];
    const page = known ?? (words && written ? buildEntry(written, words, meanings) : null);
    if (page) rarePages.set(text, page);
    return page;
  };

  /** The verb or adjective that learners meet a character in: 高い. */
  const taughtWith = ({ character, kunReadings }: KanjiFacts): KnownWord | undefined =>
    kunReadings
      .filter((text) => text.includes('.'))
      .map((text) => text.replace(/-/g, '').split('.'))
      .flatMap(([stem = '', ending = '']) =>
        (byForm.get(character + ending) ?? []).filter(
          ({ forms, reading }) => forms.find(hasKanji) === character + ending && reading === stem + ending,
        ),
      )
      .find(({ level }) => level !== null && getJlptLevelRank(level) <= getJlptLevelRank('N3'));
  const characterPages = new Map<Entry, Entry>();
  const beginWithCharacter = (page: Entry): Entry => {
    const known = characterPages.get(page);
    if (known) return known;
    const kanji = page.isLevelListed ? null : page.kanji;
    const taught = kanji ? taughtWith(kanji) : undefined;
    const isOther = kanji?.isExplained && !beginsWith(page.readings[0], kanji.meanings[0]);
    const begun = kanji && (taught || isOther) ? beginWithKanji(page, kanji, taught) : page;
    characterPages.set(page, begun);
    return begun;
  };

  const findAll = (text: string): readonly Entry[] => {
    const inKana = isKanaOnly(text) ? findKana(text) : [];
    if (inKana.length > 0) return inKana;
    // A character has its own page before that of a word that is seldom written so.
    const kanji = isKanjiCharacter(text) && !byForm.has(text) ? findKanji(text) : null;
    if (kanji) return [buildKanjiEntry(kanji, byRareForm.get(text)?.[0])];
    const page = openPage(text);
    if (page) return [beginWithCharacter(page)];
    const number = buildNumberEntry(text);
    // 千万 is ten million before it is せんばん, but 二三 is two or three.
    if (number && /[十百千万億]/.test(text)) return [number];
    const rare = ABLE_VERBS.has(text) ? null : openRarePage(text);
    return [rare ?? number ?? []].flat();
  };

  const meet = (text: string, { reading, spoken, wordClass }: MetWord): KnownReading | null => {
    // A rare loanword is hardly written in hiragana: the すめる of 家にすめる is no スメル.
    const isForeign = (entry: Entry) =>
      entry === rarePages.get(text) && /^[ァ-ヶー・]+$/.test(entry.written) && !containsKatakana(text);
    const known = findAll(text)
      .filter((entry) => !isForeign(entry))
      .flatMap((entry) => entry.readings.map((known) => ({ entry, known })))
      .sort((a, b) => Number(isOfCharacter(a)) - Number(isOfCharacter(b)));
    const read = known.filter((word) => reading && isSameKanaReading(word.known.reading, reading));
    const isUnknown = known.length === 0 || (reading && read.length === 0) || ABLE_VERBS.has(text);
    const base = isUnknown ? baseOfPotential(text) : null;
    const verb = base && meet(base, { reading: reading && (baseOfPotential(reading) ?? undefined) });
    // Rare words have no marks.
    const isVerb = verb && (/\bv5/.test(verb.known.tags) || (known.length === 0 && verb.known.tags === ''));
    if (isVerb) return verb;
    const candidates =
      read.length > 0 ? read : soundingAlike(known, reading ?? spoken ?? (isKanaOnly(text) ? text : ''));
    const met = candidates.find(({ known: { tags } }) => wordClass?.test(tags)) ?? candidates[0];
    if (!met) return null;
    return byForm.has(text) ? met : readWithin(met, reading ?? '');
  };

  const accentOf = (text: string, reading: string): number | null => {
    // Names have an accent, but no page.
    const listed = accents.get(`${text}\t${reading}`);
    if (listed !== undefined) return listed;
    const page = openPage(text);
    const found = [page && beginWithCharacter(page), ...(isKanaOnly(text) ? findKana(text) : [])];
    const known = found.flatMap((entry) => entry?.readings.map((known) => ({ entry, known })) ?? []);
    const read = known.find(
      ({ known }) => known.accent !== null && isSameKanaReading(known.reading, reading),
    );
    if (read) return read.known.accent;
    // 作れる falls before its ending, as 作る does, and 言える is as flat as 言う.
    const base = baseOfPotential(text);
    const accent = base ? accentOf(base, baseOfPotential(reading) ?? '') : null;
    if (accent !== null) return accent && reading.length - 1;
    // Of ふいた, which stands for 拭いた, only the inflected form's reading is known.
    const [alike] = soundingAlike(known, reading);
    return alike && /\b(v\d|adj-i)/.test(alike.known.tags) ? alike.known.accent : null;
  };

  const joined = new Map<string, Entry>();
  /** ついたち is the first of the month, though 一日 is first of all one day. */
  const beginAsHeard = (page: Entry, text: string): Entry => {
    const isHeard = ({ reading }: Reading) => isSameKanaReading(reading, text);
    const [main, ...others] = isKanaOnly(text) ? page.readings.filter(isHeard) : [];
    if (!main || isHeard(page.readings[0])) return page;
    const readings = [main, ...others, ...page.readings.filter((known) => !isHeard(known))] as const;
    const begun = joined.get(text) ?? { ...page, readings };
    joined.set(text, begun);
    return begun;
  };
  /** In hiragana a text may mean either of two words: the one that people write so, and a commoner one: くも, あおい. */
  const find = (text: string): Entry | null => {
    const found = findAll(text);
    const own = found.find((entry) => entry.written === text && isOwnSpelling(entry));
    const other = own && found.find((entry) => entry !== own && isCommoner(entry, own));
    const [first] = found;
    if (!other) return first ? beginAsHeard(first, text) : (meet(text, {})?.entry ?? null);
    const isOwnFirst = own === found[0] || (!isMere(own) && own.readings[0].translations.en !== undefined);
    const both = joined.get(text) ?? joinEntries(own, other, { isOwnFirst });
    joined.set(text, both);
    return both;
  };

  return {
    entries,
    find,
    meet,
    findById(id) {
      const text = writtenOfEntryId(id);
      return text ? (openPage(text) ?? find(text)) : null;
    },
    findByReading,
    findByCharacter: (character) => byCharacter.get(character) ?? [],
    ofLevel: (level) => byLevel.get(level) ?? [],
    readingOf,
    accentOf,
  };
}

/** Most pages in kana are of words that people write otherwise. */
const isOwnSpelling = ({ written, readings: [main] }: Entry): boolean => main.written === written;

/** A mere particle, ending or call: もの, つき, おい. */
const isMere = ({ readings: [main] }: Entry): boolean => /^(prt|int|aux|suf)/.test(main.tags);

/** Of the entry's words that sound so, the commonest. */
const rankAs = ({ readings }: Entry, sound: string): number =>
  Math.min(...readings.flatMap(({ reading, rank }) => (isSameKanaReading(reading, sound) ? rank : [])));

const isCommoner = (entry: Entry, own: Entry): boolean =>
  entry.isLevelListed && rankAs(entry, own.written) < rankAs(own, own.written);

/** Ranks count in levels of a hundred. People write N2's and N1's words in kanji: ほこり is dust, and 誇り pride. */
const RANK_OF_HARD_WORDS = 300;

/** A character that is no word has the sound of the word that it was met in: the 省 of 総務省 is しょう, not かえりみる. */
function readWithin(met: KnownReading, heard: string): KnownReading {
  const readings = met.entry.kanji?.onReadings.map(toHiragana) ?? [];
  return readings.includes(heard) ? { ...met, known: { ...met.known, reading: heard } } : met;
}

/** Those that begin most like what is heard: the つい of 吐いた is つく, and the ぼん of 三本 is ほん. */
function soundingAlike(known: readonly KnownReading[], heard: string): readonly KnownReading[] {
  const spoken = withoutVoice(normalizeJapaneseLookupKey(heard));
  const likeness = ({ known: { reading } }: KnownReading): number => {
    const sound = withoutVoice(normalizeJapaneseLookupKey(reading));
    let length = 0;
    while (length < spoken.length && sound[length] === spoken[length]) length++;
    return length;
  };
  const best = Math.max(...known.map(likeness));
  return known.filter((word) => likeness(word) === best);
}

/** In a text a word means itself. */
const isOfCharacter = ({ known }: KnownReading): boolean => known.tags === CHARACTER_TAGS;

const readingOf = ({ readings }: Entry, reading: string): Reading | null =>
  readings.find((candidate) => isSameKanaReading(candidate.reading, reading)) ?? null;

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
