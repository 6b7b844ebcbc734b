import { ORPCError } from '@orpc/server';
import {
  type JlptLevel,
  type PrimaryLanguageCode,
  type TopicBand,
  vocabularyTopicBandForLevel,
} from '@wendle/common';
import { findVersion } from '../articles/find-version';
import type { Content } from '../content/load-content';
import type { Dictionary } from '../dictionary/dictionary';
import type { Entry } from '../dictionary/entry';
import type { Topic } from '../topics/topics';
import { inLearningOrder } from './learning-order';
import type { Word } from './word';

/** A list that learners draw new words from. */
export type WordList =
  | { type: 'jlpt'; level: JlptLevel }
  | { type: 'article'; versionId: string }
  | { type: 'topic'; slug: string; band?: TopicBand };

/** What a list, or a learner's own book, says of a word. */
export interface ListedWord {
  text: string;
  reading?: string;
  /** For a word that the dictionary may lack. */
  definition?: string;
  /** Of the definition. */
  language?: PrimaryLanguageCode | null;
  /** The dictionary's entry that the learner saved. */
  vocabularyId?: string | null;
  /** Other spellings under which the learner may have it. */
  variants?: readonly string[];
}

export interface WordSources {
  content: Content;
  dictionary: Dictionary;
  topics: readonly Topic[];
}

/** In the order in which they are learned. */
export async function readWordList(
  { content, dictionary, topics }: WordSources,
  list: WordList,
  language: PrimaryLanguageCode,
): Promise<ListedWord[]> {
  switch (list.type) {
    case 'jlpt':
      return (await inLearningOrder(list.level, dictionary.ofLevel(list.level)))
        .filter(({ isTaught }) => isTaught)
        .map(toListedWord);
    case 'article':
      return findVersion(content, list.versionId).version.keyWords.map(({ text, reading, meaning }) => ({
        text,
        reading,
        definition: meaning[language],
        language,
        variants: dictionary.find(text)?.variants,
      }));
    case 'topic': {
      const topic = topics.find(({ source }) => source.slug === list.slug);
      if (!topic) throw new ORPCError('NOT_FOUND');
      return topic.words
        .filter(({ level }) => !list.band || vocabularyTopicBandForLevel(level) === list.band)
        .map(({ entry, reading }) => ({ ...toListedWord(entry), reading: reading.reading }));
    }
  }
}

const toListedWord = ({ written, variants, readings: [main] }: Entry): ListedWord => ({
  text: written,
  reading: main.reading,
  variants,
});

/** Finds what the learner has of a listed word, under whichever spelling. */
export function findOwn(words: readonly Word[]): (listed: ListedWord) => Word | undefined {
  const byText = new Map(words.map((word) => [word.text, word]));
  return ({ text, variants = [] }) =>
    [text, ...variants].flatMap((spelling) => byText.get(spelling) ?? []).at(0);
}
