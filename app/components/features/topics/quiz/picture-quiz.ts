import type { TopicWord } from '@wendle/common/contract';
import { swap } from '../../typing/engine/seeded-shuffle';
import { topicPictureWords, topicWordDefinition } from '../topic-words';
import { areLookalikes } from './picture-lookalikes';

export const TOPIC_PICTURE_QUIZ = { questions: 10, options: 4, minWords: 4 } as const;

type PicturedWord = ReturnType<typeof topicPictureWords>[number];

export interface TopicPictureQuestion {
  /** Whose picture is shown. */
  word: PicturedWord;
  /** In the order of their buttons, the word itself among them. */
  options: TopicWord[];
}

export interface TopicQuizAnswer {
  /** By its text. */
  picked: string;
  correct: boolean;
}

interface QuizOptions {
  count?: number;
  /** From 0 up to, but not reaching, 1. */
  random?: () => number;
}

/** The words whose pictures can be asked for: each text once, and only with a picture of its own. */
export function topicPictureQuizWords(words: readonly TopicWord[]): PicturedWord[] {
  const taken = new Set<string>();
  return topicPictureWords(words).filter(({ text, image: { depictionWord } }) => {
    if (taken.has(text) || (depictionWord && depictionWord !== text)) return false;
    taken.add(text);
    return true;
  });
}

/** How many questions a topic has; 0 where it has too few pictures for a quiz. */
export function topicQuizCount(words: readonly TopicWord[]): number {
  const { length } = topicPictureQuizWords(words);
  return length < TOPIC_PICTURE_QUIZ.minWords ? 0 : Math.min(length, TOPIC_PICTURE_QUIZ.questions);
}

/** Whether nobody could take the one for the other: by their texts, their meanings or their pictures. */
export function isFairDistractor(word: TopicWord, other: TopicWord): boolean {
  if (word.text.includes(other.text) || other.text.includes(word.text)) return false;
  const senses = new Set(sensesOf(word));
  return !sensesOf(other).some((sense) => senses.has(sense)) && !areLookalikes(word, other);
}

export function buildTopicPictureQuiz(
  words: readonly TopicWord[],
  { count = TOPIC_PICTURE_QUIZ.questions, random = Math.random }: QuizOptions = {},
): TopicPictureQuestion[] {
  const pictured = topicPictureQuizWords(words);
  if (pictured.length < TOPIC_PICTURE_QUIZ.minWords) return [];
  const pool = [...new Map(words.map((word) => [word.text, word])).values()];
  const questions: TopicPictureQuestion[] = [];
  for (const word of shuffled(pictured, random)) {
    if (questions.length === count) break;
    const wrong = wrongOptions(word, pool, random);
    if (wrong) questions.push({ word, options: shuffled([word, ...wrong], random) });
  }
  return questions;
}

/** The likeliest that are fair to the word and to each other; null where there aren't enough. */
function wrongOptions(word: TopicWord, pool: readonly TopicWord[], random: () => number): TopicWord[] | null {
  const likeness = ({ text, jlptLevel }: TopicWord) =>
    ([...text].length === [...word.text].length ? 2 : 0) + (jlptLevel === word.jlptLevel ? 1 : 0);
  const candidates = shuffled(
    pool.filter((other) => isFairDistractor(word, other)),
    random,
  ).sort((one, other) => likeness(other) - likeness(one));
  const taken: TopicWord[] = [];
  for (const candidate of candidates) {
    if (taken.every((other) => isFairDistractor(other, candidate))) taken.push(candidate);
    if (taken.length === TOPIC_PICTURE_QUIZ.options - 1) return taken;
  }
  return null;
}

/** The meanings between its semicolons, without what is added in parentheses. */
const sensesOf = (word: TopicWord): string[] =>
  topicWordDefinition(word)
    .toLocaleLowerCase()
    .replace(/\([^)]*\)|（[^）]*）/g, '')
    .split(/[;；]/)
    .map((sense) => sense.trim().replace(/\s+/g, ' '))
    .filter(Boolean);

function shuffled<Item>(items: readonly Item[], random: () => number): Item[] {
  const copy = [...items];
  for (let last = copy.length - 1; last > 0; last -= 1) swap(copy, last, Math.floor(random() * (last + 1)));
  return copy;
}
