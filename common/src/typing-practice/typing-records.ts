import type { Token } from '../contract/article-records';
import type { JlptLevel } from '../levels/jlpt-levels';
import type { TypingMode } from './typing-modes';
import type { TypingSource } from './typing-source';

export interface TypingDeck {
  items: TypingDeckItem[];
  /** Of the source; the items are those of one group. */
  groupCount: number;
}

export interface TypingDeckItem {
  /** Names the item within its deck. */
  key: string;
  vocabularyId: string | null;
  /** A word, or a sentence of a text. */
  text: string;
  /** Always kana: the tiles of an item are made from it. */
  reading: string;
  tokens: Token[] | null;
  definition: string;
  jlptLevel: JlptLevel | null;
  audioUrl: string | null;
  example: TypingExample | null;
}

export interface TypingExample {
  id: string;
  textJa: string;
  reading: string;
  tokens: Token[] | null;
  translation: string;
  audioRevision: number;
}

/** A finished run, as the list of recent practice shows it. */
export interface TypingRecentSession {
  id: string;
  title: string;
  mode: TypingMode;
  source: TypingSource;
  /** Characters a minute. */
  cpm: number;
  /** From 0 to 1. */
  accuracy: number;
}
