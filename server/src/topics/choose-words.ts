import { type TopicBand, vocabularyTopicBandForLevel } from '@wendle/common';
import type { Topic, TopicEntry } from './topics';

interface Choice {
  band: TopicBand | 'all';
  words: readonly string[];
}

/** The words named; where none is, the whole topic or its band. */
export const chooseWords = (topic: Topic, { band, words }: Choice): TopicEntry[] =>
  topic.words.filter(({ text, level }) =>
    words.length > 0 ? words.includes(text) : band === 'all' || vocabularyTopicBandForLevel(level) === band,
  );
