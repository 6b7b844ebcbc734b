import {
  containsHiragana,
  containsKanji,
  containsKatakana,
  isKanaText,
  normalizeJapaneseLookupKey,
  type PrimaryLanguageCode,
} from '@wendle/common';
import { RARE } from './build-entries';
import { type Entry, meaningOf, type Reading } from './entry';
import { inPlural, inSingular } from './plurals';
import { formsOf, type SearchIndex, toBare, toSearched } from './search-index';
import { wordsSoughtAs } from './sought-words';
import { looseRomajiToHiragana, soundKey, spellAsTyped } from './sound-key';
import { inBasicForm } from './word-forms';
import { sensesOf } from './word-list';

const NOT_AT_ALL = Number.POSITIVE_INFINITY;

/** Lower for what a learner more likely looks for. */
export const SCORES = {
  itself: 0,
  spelled: 0.2,
  form: 0.4,
  /** して is する; few know 仕手. */
  rarelySpelled: 0.6,
  meaning: 1,
  sound: 3,
  /** "chisai" is rather 小さい than 地裁, a court. */
  shortened: 3.5,
  looseSound: 4,
  unlikelyForm: 4.5,
  meaningBeside: 5,
  beginning: 6,
  part: 8,
  mention: 9,
};

export interface Search {
  /** Entries that may be found, by their places in the dictionary. */
  candidates(index: SearchIndex): readonly number[];
  scoreOf(entry: Entry): number;
}

/** The rank of particles and endings. */
const GRAMMAR = 0;

/** Ranks count in levels of a hundred. */
const RANK_OF_N3 = 200;

export function likenessTo(text: string, language: PrimaryLanguageCode): Search {
  const key = normalizeJapaneseLookupKey(text);
  const kana = isKanaText(text) ? text : looseRomajiToHiragana(text);
  const isRomaji = kana !== text;
  const sound = kana && (isRomaji ? spellAsTyped(kana) : normalizeJapaneseLookupKey(kana));
  const loose = kana && soundKey(kana);
  // 朋友 is 友達 to those who read Chinese, and a rare word to others.
  const isForeign = language.startsWith('zh') && containsKanji(text) && !hasKana(text);
  const exactly = (entry: Entry): number => {
    const { written, variants, isLevelListed, rareForms, rank, readings } = entry;
    const [main] = readings;
    // 煙火 is Chinese for fireworks, which Japanese write 花火.
    if (isForeign && text.length > 1 && rareForms.includes(text)) return SCORES.sound;
    // 冷 is a character to learners of Japanese, and to those who read Chinese the word for 寒い.
    const isKnown = (isLevelListed && !(isForeign && rank === RARE)) || rank === GRAMMAR;
    // ホコリ is ほこり, dust, and no 誇り.
    const isNamed = written === text || (containsKatakana(text) && variants.includes(text));
    const isItself = isNamed && (isKnown || (!isForeign && main.tags !== ''));
    if (isItself && !isHiragana(text)) return SCORES.itself;
    if (!isKnown && !isItself) return isForeign ? SCORES.sound : SCORES.rarelySpelled;
    // あげる, "to give", comes before 上げる, though that is an easier word, but こしょう behind 故障.
    const ease = isKnown ? Math.floor(rank / 100) : 4;
    return SCORES.spelled + ease / 100 - (isItself ? 0.015 : 0);
  };
  const scoreOf = (entry: Entry): number => {
    const { spellings, sounds, typedSounds, looseSounds } = formsOf(entry);
    if (spellings.includes(key)) return exactly(entry);
    const heard = isRomaji ? typedSounds : sounds;
    if (sound && heard.includes(sound)) return (isRomaji ? SCORES.sound : 0) + exactly(entry);
    if (loose && looseSounds.includes(loose)) {
      const isShortened = isRomaji && heard.some((reading) => reading.length > kana.length);
      return isShortened && entry.rank < RANK_OF_N3 ? SCORES.shortened : SCORES.looseSound;
    }
    if (spellings.some((spelling) => spelling.startsWith(key))) return SCORES.beginning;
    if (sound && heard.some((reading) => reading.startsWith(sound))) return SCORES.beginning + 1;
    return spellings.some((spelling) => spelling.includes(key)) ? SCORES.part : NOT_AT_ALL;
  };
  return { candidates: (index) => index.like({ key, sound, looseSound: loose }), scoreOf };
}

function meaningScore(text: string, language: PrimaryLanguageCode): Search {
  const asked = toBare(text);
  const isWord = /[a-z]/.test(asked);
  const exact = toTold(text);
  const score = (gloss: string, sense: number, place: number) => {
    const told = toBare(gloss);
    const beside = (sense + place) / 16;
    if (told === asked) {
      // Who writes "to walk" looks for no walk, and "salé" isn't "sale".
      const isMeant = exact === asked || exact === toTold(gloss);
      const main = sense === 0 ? SCORES.meaning : SCORES.meaningBeside;
      return main + (isMeant ? 0 : 0.5) + (IN_PART.test(gloss) ? 0.02 : 0) + beside;
    }
    const isHeld = isWord ? ` ${told} `.includes(` ${asked} `) : told.includes(asked);
    return isHeld ? SCORES.mention + beside : NOT_AT_ALL;
  };
  const scoreOf = ({ definition, translations, rank }: Reading): number => {
    const told = [...new Set([language, 'en' as const])].flatMap((code) => {
      const meaning = translations[code];
      if (!meaning || !toSearched(meaning).includes(asked)) return [];
      const isForeign = code !== language;
      return meaning
        .split(BETWEEN_GLOSSES)
        .map((gloss, place) => score(gloss, 0, place) + (isForeign ? 0.5 : 0));
    });
    // What we tell learners of a word says its main sense.
    const first = translations.en ? 1 : 0;
    // Most definitions are passed over here, which keeps a search through all of them short.
    const defined = toSearched(definition).includes(asked)
      ? sensesOf(definition).flatMap((glosses, sense) =>
          glosses.map((gloss, place) => score(gloss, sense + first, place)),
        )
      : [];
    // An everyday word comes before a rarer one that says it first.
    return Math.min(...told, ...defined) + rank / 2000;
  };
  return {
    candidates: (index) => (asked === '' ? [] : index.meaning(asked, language)),
    // 反る, which warps, is also a rare 返る: that one is found under its own spelling.
    scoreOf: ({ written, readings: [main, ...others] }) =>
      Math.min(...[main, ...others.filter((other) => other.written === written)].map(scoreOf)),
  };
}

/** Whether the text is one of the words that tell learners the meaning. */
export const isToldBy = (known: Reading, language: PrimaryLanguageCode, text: string): boolean =>
  text !== '' &&
  meaningOf(known, language)
    .text.split(BETWEEN_GLOSSES)
    .some((gloss) => toBare(gloss) === toBare(text));

/** All that a text in the learner's language, or in English, may ask for. */
export function meaningSearches(text: string, explainedIn: PrimaryLanguageCode): Search[] {
  // The app may speak Korean, and explain words in another language.
  const language = /\p{Script=Hangul}/u.test(text) ? 'ko' : explainedIn;
  const asked = toBare(text);
  // "Fondé" is no "fond".
  const basicForms = /é$/i.test(text) ? [] : inBasicForm(asked, language);
  return [
    meaningScore(text, language),
    soughtScore(text, language),
    ...actionsOf(text).map((action) => among(/\bvs\b/, meaningScore(action, language), 0.1)),
    // "Cats" are told of as "cat", and a "shoe" as "shoes".
    ...inSingular(asked).map((one, place) => among(NOUN, meaningScore(one, language), 0.1 + place * 0.2)),
    ...inPlural(asked).map((many) => among(NOUN, meaningScore(many, language), 0.5)),
    ...basicForms.flatMap((basic) =>
      [meaningScore(basic, language), soughtScore(basic, language)].map((search) =>
        // "Ate" can only be "eat", but "sala" is no salt.
        language === 'en' ? among(VERB, search, 0.15) : among(/./, search, 0.55),
      ),
    ),
  ];
}

const NOUN = /\bn\b|^$/;
const VERB = /\bv[1-5sk]/;

/** What people look the word up by, besides its meaning. */
function soughtScore(text: string, language: PrimaryLanguageCode): Search {
  const own = wordsSoughtAs(text, language);
  const words = own.length > 0 ? own : wordsSoughtAs(text, 'en');
  // What is French for something else is meant as English last.
  const score = SCORES.meaning + (language === 'en' || own.length > 0 ? 0.05 : 0.25);
  return {
    candidates: (index) => words.flatMap(index.written),
    // People do look for it, however seldom newspapers have it.
    scoreOf: ({ written, rank }) =>
      words.includes(written) ? score + Math.min(rank, 300) / 2000 : NOT_AT_ALL,
  };
}

/** Who asks for "to clean" means 掃除, "cleaning", and 공부하다 is 공부 with する. */
function actionsOf(text: string): string[] {
  const [, noun] = /^(.+)(?:하다|해요|합니다|하기)$/.exec(text) ?? [];
  const [, verb] = /^(?:to )?([a-z]{3,})$/i.exec(text) ?? [];
  return [
    ...(noun ? [noun] : []),
    ...(verb ? [`${verb}ing`, `${verb.replace(/e$/, '')}ing`, `${verb}${verb.slice(-1)}ing`] : []),
  ];
}

/** Only words of that kind, behind those that are found at once. */
const among = (marks: RegExp, { candidates, scoreOf }: Search, behind: number): Search => ({
  candidates,
  scoreOf: (entry) => (marks.test(entry.readings[0].tags) ? scoreOf(entry) + behind : NOT_AT_ALL),
});

/** What stands in brackets has commas of its own. */
const BETWEEN_GLOSSES = /[,;、，；]\s*(?![^(（]*[)）])/;

const BRACKETS = /\s*(?:\([^)]*\)|（[^）]*）)/;

/** The "no …" of an ending is no answer by itself. */
const IN_PART = new RegExp(`${BRACKETS.source}|…|~`);

const toTold = (text: string) => text.toLowerCase().replace(/’/g, "'").replace(BRACKETS, '').trim();

export const isHiragana = (text: string): boolean => /^[\p{Script=Hiragana}ー]+$/u.test(text);

export const hasKana = (text: string) => containsHiragana(text) || containsKatakana(text);

/** Words that were found otherwise, in their order. */
export const oneOf = (words: readonly Entry[], score: number): Search => ({
  candidates: () => [],
  scoreOf: (entry) => (words.includes(entry) ? score + words.indexOf(entry) / 1000 : NOT_AT_ALL),
});
