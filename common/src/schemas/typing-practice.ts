/*
 * Checks typing practice requests: where the words come from, the deck asked for, the finished run
 * to save and the list of recent runs. The source union is the common part, so a deck is requested
 * and its run saved under the same rules. Figures in a saved run are bounded one by one and are
 * not compared with each other.
 */
import { z } from 'zod';
import { JLPT_LEVELS } from '../levels/jlpt-levels';
import { TOOL_HANDOFF_VIA } from '../tools/tool-targets';
import {
  TYPING_COUNT_MAX,
  TYPING_CPM_MAX,
  TYPING_INPUT_METHODS,
  TYPING_MODES,
  TYPING_SESSION_ITEMS_MAX,
  TYPING_WORDS_MAX,
} from '../typing-practice/typing-modes';
import type { TypingSource } from '../typing-practice/typing-source';
import { uuidSchema } from './fields';
import { explanationLanguage, listGroup } from './pieces';
import { text, trimmedText } from './text';

/**
 * `type` picks the branch. The `satisfies` clause makes compilation fail if a branch's output
 * stops fitting `TypingSource`, while the schema keeps its own more exact inferred type.
 */
export const typingSourceSchema = z.discriminatedUnion('type', [
  z.object({ type: z.literal('jlpt'), level: z.enum(JLPT_LEVELS), group: listGroup }),
  z.object({ type: z.literal('bookmarks'), group: listGroup }),
  z.object({
    type: z.literal('article'),
    versionId: trimmedText(1, 64),
    content: z.enum(['vocab', 'text']),
    group: listGroup,
  }),
  z.object({
    type: z.literal('words'),
    words: z.array(trimmedText(1, 32)).min(1).max(TYPING_WORDS_MAX),
    label: trimmedText(0, 120).optional(),
  }),
  z.object({ type: z.literal('mistakes') }),
  z.object({ type: z.literal('sentence'), recordId: uuidSchema }),
]) satisfies z.ZodType<TypingSource>;

export const typingDeckSchema = z.object({
  source: typingSourceSchema,
  language: explanationLanguage.optional(),
});

export type TypingDeckRequest = z.input<typeof typingDeckSchema>;

/**
 * One ceiling serves milliseconds, keystrokes and errors alike, so lowering it for one of them
 * also shortens the longest run that can be saved.
 */
const count = z.int().min(0).max(TYPING_COUNT_MAX);

/** One finished run. */
export const typingSessionSaveSchema = z.object({
  source: typingSourceSchema,
  title: trimmedText(0, 160),
  mode: z.enum(TYPING_MODES),
  inputMethod: z.enum(TYPING_INPUT_METHODS),
  startedAt: z.int().positive(),
  durationMs: count,
  charsTyped: count,
  keystrokes: count,
  errors: count,
  cpm: z.number().min(0).max(TYPING_CPM_MAX),
  accuracy: z.number().min(0).max(1),
  maxCombo: count,
  completed: z.boolean(),
  items: z
    .array(
      z.object({
        vocabularyId: text(0, 64).nullable(),
        text: text(0, 400),
        errors: count,
        durationMs: count,
        skipped: z.boolean(),
      }),
    )
    .max(TYPING_SESSION_ITEMS_MAX),
  via: z.enum(TOOL_HANDOFF_VIA).optional(),
});

export type TypingSessionSave = z.input<typeof typingSessionSaveSchema>;

/**
 * Without `limit` the result is 8; an explicit 0 or 21 is refused, not clamped.
 */
export const typingRecentSchema = z.object({
  limit: z.int().min(1).max(20).default(8),
  /** Whether runs of built sentences are listed too. */
  includeSentence: z.boolean().optional(),
});

/**
 * The input type leaves `limit` optional for callers; the output type would demand it, since the
 * default has been filled in by then.
 */
export type TypingRecentRequest = z.input<typeof typingRecentSchema>;
