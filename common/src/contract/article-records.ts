import type { Band, Language, Level, LocalizedTexts } from './primitives';

export type ReadingStep = 'read' | 'audio' | 'quiz';

/** One morpheme; `start` counts UTF-16 units in its text. */
export interface Token {
  surface: string;
  start: number;
  reading: string;
  pos: string;
  /** Only when it differs from the surface. */
  lemma?: string;
  posDetail?: string[];
  conjugationType?: string;
  conjugationForm?: string;
  readingSource?: 'llm' | 'editor';
  analyzedReading?: string;
}

/** One story in a list, with the versions that the filters let through. */
export interface ArticleListEntry {
  article: {
    id: string;
    originalTitle: string;
    abilityBand?: Band;
    publishedAt: string | null;
    readCount?: number;
    coverImageUrl: string | null;
  };
  versions: {
    id: string;
    slug: string;
    jlptLevel: Level;
    titleJa: string;
    titlePrimary?: string;
    titleEn?: string;
    estimatedMinutes: number;
    wordCount: number;
    readCompleted: boolean;
    articleVideoUrl?: string;
  }[];
}

export interface ArticleDetail {
  article: { id: string; originalTitle: string; coverImageUrl: string | null };
  version: {
    id: string;
    slug: string;
    jlptLevel: Level;
    titleJa: string;
    /** The title in the asked language. */
    titleEn: string;
    titleTokens?: Token[];
    description: string | null;
    estimatedMinutes: number;
    wordCount: number;
    /** Used only when no segment has sound. */
    fullAudioUrl: string | null;
  };
  /** Every level version, the shown one too. */
  versions: ReaderVersionChoice[];
  segments: ArticleSegment[];
  keyVocabulary: KeyVocabularyItem[];
  exercises: ArticleExercise[];
  dialogue: { speakers: { key: string; nameJa: string }[] } | null;
  kanjiLevels?: Record<string, Level>;
  progress: ArticleProgress | null;
  navigation: { next: { slug: string; titleJa: string } | null };
  isBookmarked: boolean;
  /** Saved words that occur in the text. */
  bookmarkedVocabulary?: string[];
  articleVideoUrl: string | null;
}

/** A level at which the story can be read. */
export interface ReaderVersionChoice {
  id: string;
  slug: string;
  jlptLevel: Level;
  readCompleted: boolean;
}

export type ArticleProgress = Record<ReadingStep, boolean>;

export interface Sound {
  audioUrl: string | null;
  audioDurationMs: number | null;
  mediaDurationMs: number | null;
  audioChunks: AudioChunk[];
}

export interface ArticleSegment extends Sound {
  id: string;
  textJa: string;
  translationEn: string;
  tokens?: Token[];
  speakerKey: string | null;
}

export interface AudioChunk {
  index: number;
  text: string;
  audioUrl: string;
  /** The chunk's slice of the file; absent means the whole file. */
  startTimeMs?: number;
  endTimeMs?: number;
  mediaDurationMs?: number;
  durationMs?: number | null;
  timingSource?: 'provider' | 'sentence-estimate';
  /** Times count from the slice's start. */
  words?: TimedWord[];
}

export interface TimedWord {
  text: string;
  startTimeMs: number;
  endTimeMs: number;
}

export interface KeyVocabularyItem {
  id: string;
  displayText: string;
  reading: string;
  definitionEn: string;
  /** Absent means the asked language. */
  definitionLanguage?: Language;
  contextDefinitionEn: string;
  contextDefinition: LocalizedTexts;
  audioUrl: string | null;
  isBookmarked: boolean;
  segmentId: string;
}

export interface ArticleExercise {
  id: string;
  promptJa: string;
  promptEn: string;
  options: { id: string; label: string; textJa: string; textEn: string }[];
  answerExplanationEn: string;
  /** The right option leaves the server only here. */
  latestAttempt: ExerciseAttempt | null;
}

export interface ExerciseAttempt {
  selectedOptionId: string;
  correctOptionId: string;
  isCorrect: boolean;
}

export interface QuizAttempt extends ExerciseAttempt {
  exerciseId: string;
}
