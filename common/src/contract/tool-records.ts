import type { ComparisonDocument } from '../comparison/comparison-document';
import type { RubySegment } from '../ruby/ruby-segments';
import type { SentenceBuilderErrorCode, SentenceLength } from '../sentence-builder/sentence-policy';
import type { Token } from './article-records';
import type { Language, Level } from './primitives';

/** What an account may do with a tool today. */
export interface AiToolAccess {
  enabled: boolean;
  /** The job that is still running. */
  activeId: string | null;
  dailyLimit: number;
  quota: { remainingCount: number };
  /** When the day's runs are back. */
  resetsAt: string;
}

export type AiJobStatus = 'running' | 'succeeded' | 'failed';

/** What a tool was asked to make. */
export interface AiJob {
  id: string;
  status: AiJobStatus;
  createdAt: string;
}

/** Where the next page of a tool's history begins. */
export interface HistoryCursor {
  time: number;
  id: string;
}

export interface HistoryPage<Entry> {
  items: Entry[];
  /** Absent on the last page. */
  nextCursor?: HistoryCursor;
}

// Audio generator

export interface AudioGeneratorAccess extends AiToolAccess {
  maxCharacters: number;
}

export interface AudioVoiceChoice {
  id: string;
  name: string;
  label: string;
  description: string;
  gender: 'Female' | 'Male';
  sampleUrl: string | null;
  avatarUrl?: string;
}

export interface AudioJob extends AiJob {
  input: { text: string; voiceId: string; voiceName?: string };
  output?: { wordTimings?: SpokenWordTiming[]; reading?: string };
  /** Needs the owner's authorisation. */
  audioUrl?: string;
  durationMs?: number;
}

/** Together they cover the whole text, blanks and punctuation too. */
export interface SpokenWordTiming {
  text: string;
  startTimeMs: number;
  endTimeMs: number;
  ruby?: RubySegment[];
}

export interface AudioHistoryEntry {
  id: string;
  text: string;
  voiceName: string;
  createdAt: string;
  durationMs?: number;
}

// Sentence builder

export interface SentenceBuilderAccess extends AiToolAccess {
  minWords: number;
  maxWords: number;
  maxWordsInSentence: number;
  defaultLevel: Level;
}

export interface SentenceJob extends AiJob {
  input: { words: SentenceJobWord[]; length?: SentenceLength; level?: Level };
  output?: SentenceOutput;
  errorCode?: SentenceBuilderErrorCode;
}

export interface SentenceJobWord {
  text: string;
  vocabularyId: string | null;
  pronunciationId: string | null;
  reading: string | null;
  jlptLevel: Level | null;
}

export interface SentenceOutput {
  text: string;
  reading: string;
  translation: string;
  language: Language;
  level: Level;
  morphemes: Token[];
  /** The picked words where they stand, in the order of the request. Offsets count UTF-16 units. */
  targets: SentenceTarget[];
  /** They cover the text. */
  tokens: SentenceOutputWord[];
}

export interface SentenceTarget {
  word: string;
  start: number;
  end: number;
  reading: string;
  /** What it means in this text. */
  sense: string;
  jlptLevel: Level | null;
}

export interface SentenceOutputWord {
  start: number;
  end: number;
  text: string;
  lemma: string;
  /** False for punctuation. */
  word: boolean;
  outOfLevel: boolean;
  targetIndex?: number;
}

export interface SentenceHistoryEntry {
  id: string;
  words: string[];
  preview: string;
  status: AiJobStatus;
  createdAt: string;
}

// Translation comparison

export interface ComparisonAccess extends AiToolAccess {
  minCharacters: number;
  maxCharacters: number;
}

export interface ComparisonJob extends AiJob {
  input: { text: string; targetLanguage: Language };
  output?: { comparison: ComparisonDocument };
  /** Needs the owner's authorisation. */
  audioUrl?: string;
  errorCode?: string;
}

export interface ComparisonHistoryEntry {
  id: string;
  input: { text: string };
  status: AiJobStatus;
  createdAt: string;
}

/** The comparison of a paragraph, which all readers share. */
export interface SegmentComparisonAnswer {
  status: 'missing' | AiJobStatus;
  /** Of a succeeded one. */
  document?: ComparisonDocument;
}
