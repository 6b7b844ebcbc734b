import {
  getJlptLevelRank,
  isKanjiCharacter,
  type JlptLevel,
  jmdictPartOfSpeechLabel,
  type PartOfSpeechLabel,
} from '@wendle/common';
import { type Entry, entryId, type Reading } from './entry';
import { findKanji, type KanjiFacts, kanjiLevel } from './kanji-facts';
import type { KnownWord } from './known-words';
import type { Meanings } from './meanings';

/** The readings of one written word, as one entry. */
export function buildEntry(words: readonly [KnownWord, ...KnownWord[]], meanings: Meanings): Entry {
  const [main, ...others] = words;
  const [form, ...variants] = main.forms;
  const kanji = isKanjiCharacter(form) ? findKanji(form) : null;
  return {
    id: entryId(form),
    written: form,
    variants: [...variants, ...main.rareForms],
    type: kanji ? 'kanji' : /\bexp\b/.test(main.tags) ? 'expression' : 'word',
    readings: [toReading(main, meanings), ...others.map((word) => toReading(word, meanings))],
    partOfSpeech: labelOf(main.tags),
    level: main.level ?? guessLevel(main),
    isLevelListed: main.level !== null,
    rank: rankOf(main),
    kanji,
  };
}

/** A character that is no word by itself still has its page. */
export function buildKanjiEntry(facts: KanjiFacts): Entry {
  const [reading = ''] = [...facts.kunReadings, ...facts.onReadings];
  const translations = Object.fromEntries(
    Object.entries(facts.translations).flatMap(([language, meanings]) =>
      meanings.length > 0 ? [[language, meanings.slice(0, 3).join(', ')]] : [],
    ),
  );
  return {
    id: entryId(facts.character),
    written: facts.character,
    variants: [],
    type: 'kanji',
    readings: [
      {
        reading: reading.replace(/[-.]/g, ''),
        accent: null,
        definition: facts.meanings.join('; '),
        translations,
        tags: 'n',
        level: facts.level,
      },
    ],
    partOfSpeech: null,
    level: facts.level,
    isLevelListed: facts.level !== null,
    rank: 50_000,
    kanji: facts,
  };
}

function toReading(word: KnownWord, meanings: Meanings): Reading {
  const { forms, reading, accent, definition, tags, level, meaning } = word;
  const translations = meaning ?? meanings.find(forms, reading);
  return { reading, accent, definition, translations, tags, level };
}

/** A few hundred combinations of marks serve all words. */
const labels = new Map<string, PartOfSpeechLabel | null>();

function labelOf(tags: string): PartOfSpeechLabel | null {
  const label = labels.get(tags) ?? jmdictPartOfSpeechLabel(tags.split(' '));
  labels.set(tags, label);
  return label;
}

/** Words of the level lists come first, then those that newspapers use most. */
const rankOf = ({ level, band }: KnownWord): number =>
  (level ? getJlptLevelRank(level) : 10) * 100 + (band ?? 30);

/** As hard as the word's hardest character, and as rare; null where too little is known to guess. */
function guessLevel({ forms: [form], band, tags }: KnownWord): JlptLevel | null {
  const characters = Array.from(form).filter(isKanjiCharacter);
  const isRare = tags === '';
  if (isRare || (characters.length === 0 && band === null)) return null;
  const rarity: JlptLevel = band === null || band <= 12 ? 'N3' : band <= 24 ? 'N2' : 'N1';
  const levels = characters.map((character) => kanjiLevel(character) ?? 'N1');
  return levels.reduce((a, b) => (getJlptLevelRank(a) > getJlptLevelRank(b) ? a : b), rarity);
}
