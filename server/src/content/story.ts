import type { JlptLevel, StoredJapaneseToken } from '@wendle/common';
import type { Translations } from './translations';

/** A story, told at one level or more. */
export interface Story {
  /** The story slug. */
  id: string;
  /** Object path of its picture, below the picture folder. */
  cover: string;
  /** A calendar day, "2026-06-15". */
  publishedOn: string;
  /** Who speaks in a dialogue; null for prose. */
  speakers: Speaker[] | null;
  /** Easiest first, at least one. */
  versions: StoryVersion[];
}

export interface Speaker {
  key: string;
  nameJa: string;
  gender: 'female' | 'male';
  age: 'child' | 'youth' | 'adult' | 'senior';
}

export interface StoryVersion {
  /** The version slug, which is its id too. */
  slug: string;
  jlptLevel: JlptLevel;
  titleJa: string;
  titleTokens: StoredJapaneseToken[];
  title: Translations;
  description: Translations;
  estimatedMinutes: number;
  wordCount: number;
  segments: StorySegment[];
  keyWords: StoryKeyWord[];
  exercises: StoryExercise[];
  /** Of the kanji in title and text. */
  kanjiLevels: Record<string, JlptLevel>;
}

export interface StorySegment {
  id: string;
  textJa: string;
  tokens: StoredJapaneseToken[];
  translation: Translations;
  speakerKey: string | null;
}

export interface StoryKeyWord {
  id: string;
  /** As it stands in its segment, or the dictionary form of a word there. */
  text: string;
  reading: string;
  /** Empty where the dictionary's holds. */
  meaning: Translations;
  segmentId: string;
}

export interface StoryExercise {
  id: string;
  promptJa: string;
  prompt: Translations;
  options: { id: string; label: string; textJa: string; text: Translations }[];
  correctOptionId: string;
  explanation: Translations;
}
