import type { TopicWord } from '@wendle/common/contract';
import type { AudioStatus } from '@/components/shared/sound/audio-status-icon';
import type { BandFilter, topicPictureWords } from '../topic-words';

/** Says the sentences of patterns and dialogues. Each has a key of its own. */
export interface TopicLinePlayer {
  play: (key: string, ja: string, reading: string) => void;
  statusOf: (key: string) => AudioStatus;
}

/** The word list of a topic's page, and what can be done with one word. */
export interface TopicWordsState {
  band: BandFilter;
  setBand: (band: BandFilter) => void;
  /** The words of the band, in the topic's order. */
  shown: readonly TopicWord[];
  saved: ReadonlySet<string>;
  selecting: boolean;
  /** Turned off, it also forgets the selection. */
  setSelecting: (on: boolean) => void;
  /** By their texts, in the order in which they were chosen. */
  selected: ReadonlySet<string>;
  setSelected: (texts: Iterable<string>) => void;
  toggleSelect: (word: TopicWord) => void;
  /** Which of the pictures is shown large. */
  viewer: number | null;
  setViewer: (index: number | null) => void;
  pictureWords: ReturnType<typeof topicPictureWords>;
  openPicture: (word: TopicWord) => void;
  play: (word: TopicWord) => void;
  playExample: (word: TopicWord) => void;
  toggleSaved: (word: TopicWord) => void;
  player: TopicLinePlayer;
  wordStatus: (word: TopicWord) => AudioStatus;
  exampleStatus: (word: TopicWord) => AudioStatus;
}

/** What a topic's page hands on. Words go by their texts. */
export interface TopicActions {
  typing: (texts: readonly string[]) => void;
  sentence: (texts: readonly string[]) => void;
  worksheet: (texts: readonly string[]) => void;
  /** No texts stand for the whole topic. */
  handout: (texts: readonly string[]) => void;
  save: (texts: readonly string[]) => void;
  saveAll: () => void;
  saving: boolean;
  /** Null until it is known. */
  savedCount: number | null;
  learn: () => void;
  learning: boolean;
  /** 0 where the topic has too few pictures. */
  quizCount: number;
  openQuiz: () => void;
}
