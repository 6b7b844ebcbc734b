/*
 * Describes where a deck comes from as a union told apart by its type, and turns such a source
 * into a string key. The key opens with the type, so sources of different types can't share one.
 */
import type { JlptLevel } from '../levels/jlpt-levels';

/** Where the items of a deck come from. Groups count from 1. */
export type TypingSource =
  | { type: 'jlpt'; level: JlptLevel; group: number }
  | { type: 'bookmarks'; group: number }
  | { type: 'article'; versionId: string; content: 'vocab' | 'text'; group: number }
  | { type: 'words'; words: string[]; label?: string }
  | { type: 'mistakes' }
  | { type: 'sentence'; recordId: string };

export function typingSourceKey(source: TypingSource): string {
  switch (source.type) {
    case 'jlpt':
      return `jlpt:${source.level}:${source.group}`;
    case 'bookmarks':
      return `bookmarks:${source.group}`;
    case 'article':
      return `article:${source.versionId}:${source.content}:${source.group}`;
    case 'words':
      // The label stays out of the key while the order of the words counts.
      return `words:${source.words.join(',')}`;
    case 'mistakes':
      return 'mistakes';
    case 'sentence':
      return `sentence:${source.recordId}`;
  }
}
