import { handoffSearchSchema, isJlptLevel, parseHandoffWords, type ToolHandoffSource } from '@wendle/common';
import { TYPING_WORDS_MAX, type TypingMode, type TypingSource } from '@wendle/common/typing-practice';
import { firstParameter } from '@/lib/first-parameter';
import type { TypingPreferences } from '@/state/typing-preferences';

/** What typing practice opens with. */
export interface TypingArrival {
  source: TypingSource;
  /** What handed the words over. */
  via?: ToolHandoffSource;
}

/** From the route's parameters: a built sentence, words, or a level; else the words practised last. */
export function typingArrival(
  parameters: Readonly<Record<string, unknown>>,
  last: Pick<TypingPreferences, 'level' | 'group'>,
): TypingArrival {
  const read = (name: string) => firstParameter(parameters[name])?.trim() || undefined;
  const { rid, w, from } = handoffSearchSchema.parse({ rid: read('rid'), w: read('w'), from: read('from') });
  const via = from && { via: from };
  if (rid) return { source: { type: 'sentence', recordId: rid }, ...via };
  const words = parseHandoffWords(w, TYPING_WORDS_MAX);
  if (words.length > 0) return { source: { type: 'words', words }, ...via };
  const level = read('level')?.toUpperCase();
  return { source: { type: 'jlpt', ...(isJlptLevel(level) ? { level, group: 1 } : pick(last)) } };
}

/** A text is typed sentence by sentence, and nothing else is. */
export function typingModeForSource(source: TypingSource, preferred: TypingMode): TypingMode {
  if (source.type === 'sentence' || (source.type === 'article' && source.content === 'text')) return 'text';
  return preferred === 'text' ? 'kana' : preferred;
}

/** Whose decks need an account. */
export const isAccountSource = ({ type }: TypingSource): boolean =>
  type === 'bookmarks' || type === 'mistakes' || type === 'sentence';

export const groupOf = (source: TypingSource): number => ('group' in source ? source.group : 1);

const pick = ({ level, group }: Pick<TypingPreferences, 'level' | 'group'>) => ({ level, group });
