import {
  getJlptLevelRank,
  isJlptLevel,
  JLPT_LEVEL_LONG_LABELS,
  JLPT_LEVELS,
  type JlptLevel,
  SENTENCE_BUILDER_WORD,
  TOOL_HANDOFF_MAX_WORDS,
  type TopicBand,
  type TopicGroup,
  VOCABULARY_TOPIC_BANDS,
  VOCABULARY_TOPIC_GROUPS,
  VOCABULARY_TOPIC_LIMITS,
  vocabularyTopicBandForLevel,
  wordsThatArrive,
} from '@wendle/common';
import type { TopicDetail, TopicSummary, TopicWord, WordImage } from '@wendle/common/contract';

export type BandFilter = TopicBand | 'all';

type PicturedWord = TopicWord & { image: WordImage };

/** How many words of a topic can be handed on at once. */
export const TOPIC_SELECTION_LIMITS = {
  typing: TOOL_HANDOFF_MAX_WORDS.typing,
  sentence: TOOL_HANDOFF_MAX_WORDS['sentence-builder'],
  worksheet: TOOL_HANDOFF_MAX_WORDS.worksheet,
  handout: VOCABULARY_TOPIC_LIMITS.maxHandoutWords,
};

export const SENTENCE_WORD = SENTENCE_BUILDER_WORD;

/** The groups that occur, in the order of their filters. */
export const topicGroups = (topics: readonly TopicSummary[]): TopicGroup[] =>
  VOCABULARY_TOPIC_GROUPS.filter((group) => topics.some((topic) => topic.group === group));

/** "JLPT N5–N3"; null without any level. */
export function topicLevelRange(levels: readonly unknown[]): string | null {
  const known = JLPT_LEVELS.filter((level) => levels.includes(level));
  const [easiest] = known;
  const hardest = known.at(-1);
  if (!easiest || !hardest) return null;
  const label = JLPT_LEVEL_LONG_LABELS[easiest];
  return easiest === hardest ? label : `${label}–${NO_BREAK}${hardest}`;
}

/** A line may end after a dash, which would tear the levels apart. */
const NO_BREAK = '\u2060';

/** A word beyond the lists has a mark of its own. */
export const topicLevelMark = (level: unknown): string => (isJlptLevel(level) ? level : '+');

export const topicWordBand = ({ jlptLevel }: Pick<TopicWord, 'jlptLevel'>): TopicBand =>
  vocabularyTopicBandForLevel(jlptLevel);

export const learnerTopicBand = (level: JlptLevel | null | undefined): TopicBand | null =>
  getJlptLevelRank(level) === -1 ? null : vocabularyTopicBandForLevel(level);

export const filterTopicWords = (words: readonly TopicWord[], band: BandFilter): TopicWord[] =>
  words.filter((word) => band === 'all' || topicWordBand(word) === band);

/** The words by band, the easiest first. */
export const topicWordSections = (words: readonly TopicWord[]): { band: TopicBand; words: TopicWord[] }[] =>
  VOCABULARY_TOPIC_BANDS.map((band) => ({ band, words: filterTopicWords(words, band) })).filter(
    (section) => section.words.length > 0,
  );

export const topicBandCounts = (words: readonly TopicWord[]): { band: TopicBand; count: number }[] =>
  topicWordSections(words).map((section) => ({ band: section.band, count: section.words.length }));

export const topicPictureWords = (words: readonly TopicWord[]): PicturedWord[] =>
  words.filter((word): word is PicturedWord => word.image !== undefined);

/** What typing practice takes of some words. */
export const topicTypingWords = (words: readonly Pick<TopicWord, 'text'>[]): string[] =>
  wordsThatArrive(
    words.map(({ text }) => text),
    TOPIC_SELECTION_LIMITS.typing,
  );

/** Those that the topic suggests for a sentence, else its first core words. */
export function topicSentenceWords({ practice, words }: Pick<TopicDetail, 'practice' | 'words'>): string[] {
  const fitting = (texts: readonly string[]) =>
    texts.filter((text) => SENTENCE_WORD.test(text)).slice(0, TOPIC_SELECTION_LIMITS.sentence);
  const suggested = fitting(practice.sentenceBuilder);
  return suggested.length > 0 ? suggested : fitting(words.filter(({ core }) => core).map(({ text }) => text));
}

/** Where a word has no English meaning of its own, its meaning serves. */
export const topicWordDefinition = ({ meaningEn, meaning }: Pick<TopicWord, 'meaningEn' | 'meaning'>) =>
  meaningEn || meaning;
