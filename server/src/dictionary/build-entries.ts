import {
  getJlptLevelRank,
  isKanjiCharacter,
  type JlptLevel,
  jmdictPartOfSpeechLabel,
  normalizeJapaneseLookupKey,
} from '@wendle/common';
import type { Translations } from '../content/translations';
import { type Entry, entryId, type Reading } from './entry';
import { findKanji, type KanjiFacts } from './kanji-facts';
import type { ListedWord } from './word-list';

/** The readings of one written word, as one entry. */
export function buildEntry(
  words: readonly [ListedWord, ...ListedWord[]],
  levels: ReadonlyMap<string, JlptLevel>,
  meanings: ReadonlyMap<string, Translations>,
): Entry {
  const [main, ...others] = words;
  const [form, ...variants] = main.forms;
  const listed = main.forms.map((spelling) => levels.get(normalizeJapaneseLookupKey(spelling))).find(Boolean);
  const kanji = isKanjiCharacter(form) ? findKanji(form) : null;
  return {
    id: entryId(form),
    written: form,
    variants,
    type: kanji ? 'kanji' : main.tags.includes('exp') ? 'expression' : 'word',
    readings: [toReading(main, meanings.get(form)), ...others.map((word) => toReading(word))],
    partOfSpeech: jmdictPartOfSpeechLabel(main.tags),
    level: listed ?? kanji?.level ?? guessLevel(main),
    isLevelListed: listed !== undefined || (kanji?.level ?? null) !== null,
    rank: rankOf(listed, main.band),
    kanji,
  };
}

/** A character that is no word by itself still has its page. */
export function buildKanjiEntry(facts: KanjiFacts): Entry {
  const [reading = ''] = [...facts.kunReadings, ...facts.onReadings];
  return {
    id: entryId(facts.character),
    written: facts.character,
    variants: [],
    type: 'kanji',
    readings: [
      { reading: reading.replace(/[-.]/g, ''), accent: null, senses: [facts.meanings], translations: {} },
    ],
    partOfSpeech: null,
    level: facts.level,
    isLevelListed: facts.level !== null,
    rank: 50_000,
    kanji: facts,
  };
}

const toReading = (
  { reading, accent, senses }: ListedWord,
  translations: Partial<Translations> = {},
): Reading => ({
  reading,
  accent,
  senses,
  translations,
});

/** Words of the level lists come first, then those that newspapers use most. */
function rankOf(level: JlptLevel | undefined, band: number | null): number {
  return (level ? getJlptLevelRank(level) : 10) * 100 + (band ?? 30);
}

/** As hard as the word's hardest character, and as rare; null where too little is known to guess. */
function guessLevel({ forms: [form], band, tags }: ListedWord): JlptLevel | null {
  const characters = Array.from(form).filter(isKanjiCharacter);
  const isRare = tags.length === 0;
  if (isRare || (characters.length === 0 && band === null)) return null;
  const rarity: JlptLevel = band === null || band <= 12 ? 'N3' : band <= 24 ? 'N2' : 'N1';
  const levels = characters.map((character) => findKanji(character)?.level ?? 'N1');
  return levels.reduce((a, b) => (getJlptLevelRank(a) > getJlptLevelRank(b) ? a : b), rarity);
}
