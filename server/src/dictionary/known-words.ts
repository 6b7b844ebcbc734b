import { getJlptLevelRank, isKanaOnly, JLPT_LEVELS, type JlptLevel, toHiragana } from '@wendle/common';
import type { Translations } from '../content/translations';
import type { ExplainedWord } from './explained-words';
import type { ListedWord } from './word-list';

/** A word of the list with what we wrote about it. */
export interface KnownWord extends ListedWord {
  /** Null when no list gives it one. */
  level: JlptLevel | null;
  /** Of the easier word that the list has on the same line: people meet 治す about as early as 直す. */
  levelBeside?: JlptLevel | null;
  /** Short, for learners. */
  meaning: Partial<Translations> | null;
  /** What it is told to be, where `tags` only say in which places it can stand. */
  shownTags?: string;
}

/**
 * Words that we explain come in front, in their own order. One that the list lacks becomes a word of its own, and
 * so does a spelling that we explain by itself: 速い beside 早い. Words outside the levels stay in their places.
 */
export function joinExplanations(
  listed: readonly ListedWord[],
  explained: readonly ExplainedWord[],
  outsideLevels: readonly ExplainedWord[],
  levels: ReadonlyMap<string, JlptLevel>,
): KnownWord[] {
  // Not copied: most of the many words stay as they are.
  const words = listed.map((word): KnownWord => Object.assign(word, { level: null, meaning: null }));
  const bySpelling = new Map<string, ListedWord[]>(
    [...explained, ...outsideLevels].map(({ written, reading }) => [keyOf(written, reading), []]),
  );
  for (const word of words) {
    for (const form of word.forms) bySpelling.get(keyOf(form, word.reading))?.push(word);
    for (const form of word.rareForms) bySpelling.get(keyOf(form, word.reading))?.push(word);
  }

  const inKana = new Set(explained.flatMap(({ written }) => (isKanaOnly(written) ? written : [])));
  const known = new Map<ListedWord, KnownWord>();
  const alone: KnownWord[] = [];
  const easierOfSound = new Map<string, KnownWord[]>();
  for (const { written, reading, meaning, level, tags, accent } of explained) {
    const spelled = [...(bySpelling.get(keyOf(written, reading)) ?? [])].sort(
      (a, b) => Number(b.forms[0] === written) - Number(a.forms[0] === written) || bandOf(a) - bandOf(b),
    );
    const [word = bareWord(written, reading, meaning)] = spelled;
    const before = known.get(word);
    if (before?.meaning?.en === meaning.en) continue;
    const explanation = { level, meaning, tags: tags || word.tags, accent: accent ?? word.accent };
    // おじさん may be any man, who is told of by himself, and 伯父さん is an uncle.
    const isNarrower = isKanaOnly(word.forms[0]) && !isKanaOnly(written) && inKana.has(word.forms[0]);
    if (before || isNarrower || spelled.length === 0) {
      // On the page of the word before, its own meaning says enough. The list tells of its first spelling: 直す, not 治す.
      const isTold = isNarrower || before?.forms[0] === written || word.forms[0] !== written;
      const definition = isTold ? meaning.en : word.definition;
      const levelBeside = before?.level;
      alone.push({ ...word, forms: [written], rareForms: [], definition, ...explanation, levelBeside });
      continue;
    }
    const easier = easierOfSound.get(reading) ?? [];
    const isKanaTaken =
      isKanaOnly(word.forms[0]) && /\bv/.test(word.tags) && meansAnother(reading, level, easier);
    const forms = isKanaTaken ? withFirst(word.forms, written) : nameFirst(word.forms, written);
    // ごみ is read as it is written, though the list has ゴミ.
    const sound = isKanaOnly(forms[0]) ? forms[0] : word.reading;
    const named = { ...word, forms, reading: sound, ...explanation };
    known.set(word, named);
    easierOfSound.set(reading, [...easier, named]);
  }

  const leveled = new Set<string>();
  const others = words.filter((word) => !known.has(word));
  for (const word of others) {
    const level = levels.get(word.forms[0]);
    // A level's list means the main reading.
    if (!level || leveled.has(word.forms[0])) continue;
    leveled.add(word.forms[0]);
    word.level = level;
  }
  const unlisted = outsideLevels
    .filter(({ written, reading }) => bySpelling.get(keyOf(written, reading))?.length === 0)
    .map(({ written, reading, meaning, tags, accent }): KnownWord => {
      return { ...bareWord(written, reading, meaning), tags, accent, level: null, meaning };
    });
  return [...known.values(), ...alone, ...others, ...unlisted];
}

/** What learners are shown is the usual spelling, unless people write the word in kana. */
function nameFirst(forms: ListedWord['forms'], written: string): ListedWord['forms'] {
  if (forms[0] === written || (isKanaOnly(forms[0]) && !isKanaOnly(written))) return forms;
  return withFirst(forms, written);
}

const withFirst = (forms: ListedWord['forms'], written: string): ListedWord['forms'] => [
  written,
  ...forms.filter((form) => form !== written),
];

/** A verb in kana is first of all a much easier one, unless another is written so: ひく is 引く, not 轢く. */
const meansAnother = (kana: string, level: JlptLevel | null, easier: readonly KnownWord[]): boolean =>
  easier.some((word) => hardness(level) - hardness(word.level) > 1) &&
  easier.every(({ forms }) => forms[0] !== kana);

/** What no level has is harder than all of them. */
const hardness = (level: JlptLevel | null): number => (level ? getJlptLevelRank(level) : JLPT_LEVELS.length);

const bandOf = ({ band }: ListedWord) => band ?? 100;

const bareWord = (written: string, reading: string, { en }: Translations): ListedWord => ({
  forms: [written],
  rareForms: [],
  // As the list has it: サブスク is read so, and not さぶすく.
  reading: isKanaOnly(written) ? written : reading,
  accent: null,
  band: null,
  tags: '',
  definition: en,
});

/** ゴミ is ごみ. */
const keyOf = (written: string, reading: string) => `${foldKana(written)}\t${foldKana(reading)}`;

/** Most of the list has no katakana, and is passed over quickly. */
const foldKana = (text: string) => (/[ァ-ヺ]/.test(text) ? toHiragana(text) : text);
