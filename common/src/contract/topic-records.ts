import type { TopicGroup } from '../topics/vocabulary-topics';
import type { Token } from './article-records';
import type { Level } from './primitives';
import type { WordImage } from './word-records';

/** A topic in a list. */
export interface TopicSummary {
  slug: string;
  group: TopicGroup;
  nameJa: string;
  name: string;
  wordCount: number;
  jlptLevels: Level[];
  /** At most four. */
  previewImages?: { word: string; thumbUrl: string }[];
  /** For the places of missing pictures. */
  sampleWords: string[];
}

/** A topic that a word belongs to. */
export interface WordTopicSummary {
  slug: string;
  nameJa: string;
  name: string;
  /** One of the words to begin the topic with. */
  core: boolean;
}

/** A topic's page. Its prose may hold **bold** and *italic* marks. */
export interface TopicDetail {
  slug: string;
  group: TopicGroup;
  nameJa: string;
  nameReading: string;
  name: string;
  /** Its first sentence leads the page. */
  directAnswer: string;
  intro: string[];
  howToLearn: TopicNote[];
  patterns: { pattern: string; meaning: string; note: string; examples: TopicSentence[] }[];
  dialogue: { level: string; scene: string; lines: (TopicSentence & { speaker: string })[] } | null;
  confusables: TopicNote[];
  classroom: (TopicNote & { levels: string; minutes: number })[];
  subtopics: { key: string; labelJa: string; label: string }[];
  words: TopicWord[];
  practice: { sentenceBuilder: string[]; worksheet: string[] };
  relatedArticles: { slug: string; titleJa: string; titlePrimary: string; jlptLevel: Level }[];
  relatedTopics: { slug: string; nameJa: string; name: string }[];
}

export interface TopicNote {
  title: string;
  body: string;
}

export interface TopicSentence {
  ja: string;
  reading: string;
  translation: string;
  tokens: Token[] | null;
}

export interface TopicWord {
  /** Unique within its topic. */
  text: string;
  reading: string;
  meaning: string;
  /** Left out where `meaning` is to serve everywhere. */
  meaningEn?: string;
  /** Null for a word beyond the lists. */
  jlptLevel: Level | null;
  /** One of the words to begin with. */
  core: boolean;
  partOfSpeechLabel?: string;
  image?: WordImage;
  audioUrl?: string | null;
  hasAudio: boolean;
  vocabularyId?: string;
  example?: TopicSentence;
}

/** A PDF that was made. */
export interface TopicHandoutResult {
  fileName: string;
  /** Fetched with the caller's token. */
  path: string;
  remainingToday: number;
}
