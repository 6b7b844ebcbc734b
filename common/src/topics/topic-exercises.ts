/*
 * Builds four exercises from the words of a topic. Core words are moved to the front, so that
 * cutting matching, blanks and kanji reading to size drops other words first. Each shuffle uses
 * the given seed with its own suffix, which keeps the exercises repeatable without giving them the
 * same sequence of draws. Writing is not shuffled and follows the given order.
 */
import { seededShuffle } from './seeded-random';

interface ExerciseWord {
  text: string;
  reading: string;
  meaning: string;
  core: boolean;
  example?: { ja: string };
}

export interface VocabularyTopicExercises {
  matching: {
    words: { text: string; reading: string }[];
    meanings: string[];
    /** For each word, the place of its meaning. */
    answers: number[];
  };
  fillBlanks: { items: { before: string; after: string; answer: string }[]; bank: string[] };
  readingToKanji: { reading: string; answer: string }[];
  writing: string[];
}

const MATCHING_WORDS = 10;
const FILL_IN_ITEMS = 8;
const KANJI_WORDS = 20;
const ASKED_KANJI_WORDS = 10;
const WRITING_ITEMS = 8;

/**
 * Without the g flag on purpose: a global pattern remembers its position between test calls and
 * would miss matches when shared like this.
 */
const KANJI = /[\p{Script=Han}々]/u;
const kanjiOf = (text: string) => Array.from(text).filter((character) => KANJI.test(character));

/** The same exercises for the same seed: a printed sheet and its answers fit each other. */
export function buildVocabularyTopicExercises(
  words: readonly ExerciseWord[],
  { seed, writing }: { seed: string; writing: readonly string[] },
): VocabularyTopicExercises {
  // Order within each group is kept. With 3 core words among 20, matching gets those 3 and the
  // first 7 others.
  const ordered = [...words.filter(({ core }) => core), ...words.filter(({ core }) => !core)];
  const items = fillInItems(ordered);
  // The cut to 20 comes before the shuffle, and 10 of those are asked. With 30 such words, the
  // last 10 can't appear whatever the seed.
  const kanjiWords = ordered.filter(({ text }) => KANJI.test(text)).slice(0, KANJI_WORDS);
  return {
    matching: matchMeanings(ordered.slice(0, MATCHING_WORDS), seed),
    fillBlanks: {
      items,
      bank: seededShuffle(
        items.map(({ answer }) => answer),
        `${seed}:bank`,
      ),
    },
    readingToKanji: seededShuffle(kanjiWords, `${seed}:reading`)
      .slice(0, ASKED_KANJI_WORDS)
      .map(({ reading, text }) => ({ reading, answer: text })),
    writing: writingItems(words, writing),
  };
}

function matchMeanings(words: readonly ExerciseWord[], seed: string): VocabularyTopicExercises['matching'] {
  const meanings = seededShuffle(
    words.map(({ meaning }) => meaning),
    `${seed}:match`,
  );
  // Two words may share a meaning, so each place is given out once. For the meanings same, bread,
  // same, the two words meaning "same" get places 0 and 2. A free place is always found, because
  // the meanings are the words' own, reordered.
  const taken = new Set<number>();
  const answers = words.map(({ meaning }) => {
    const place = meanings.findIndex((other, index) => other === meaning && !taken.has(index));
    taken.add(place);
    return place;
  });
  return { words: words.map(({ text, reading }) => ({ text, reading })), meanings, answers };
}

function fillInItems(words: readonly ExerciseWord[]): VocabularyTopicExercises['fillBlanks']['items'] {
  const items = new Map<string, { before: string; after: string; answer: string }>();
  for (const { text, example } of words) {
    if (items.size === FILL_IN_ITEMS) break;
    // Exactly two parts mean that the word occurs once. 水を飲む。 splits at 水 into an empty text and
    // を飲む。, while 火と火。 gives three parts for 火 and is skipped. The parts are compared with
    // undefined because an empty one is valid; a word without an example gives no parts.
    const [before, after, again] = example?.ja.split(text) ?? [];
    if (before === undefined || after === undefined || again !== undefined || items.has(text)) continue;
    items.set(text, { before, after, answer: text });
  }
  return [...items.values()];
}

/** Candidates that the topic's own kanji can write, else those kanji themselves. */
function writingItems(words: readonly ExerciseWord[], candidates: readonly string[]): string[] {
  // Holds only kanji, so a candidate with kana in it, such as 食べる, doesn't fit.
  const kanji = new Set(words.flatMap(({ text }) => kanjiOf(text)));
  const fitting = candidates.filter((candidate) =>
    Array.from(candidate).every((character) => kanji.has(character)),
  );
  return (fitting.length > 0 ? fitting : [...kanji]).slice(0, WRITING_ITEMS);
}
