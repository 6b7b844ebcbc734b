import {
  TYPING_COUNT_MAX,
  TYPING_CPM_MAX,
  TYPING_SESSION_ITEMS_MAX,
  type TypingSessionSave,
} from '@wendle/common/typing-practice';
import type { TypingRunResult } from '../engine/run-result';

/** A finished run as the server keeps it, within the bounds that it accepts. */
export function typingRunRecord(
  result: TypingRunResult,
  { title, ...run }: Pick<TypingSessionSave, 'source' | 'title' | 'mode' | 'inputMethod' | 'via'>,
): TypingSessionSave {
  return {
    ...run,
    title: title.slice(0, 160),
    startedAt: result.startedAt,
    durationMs: duration(result.durationMs),
    charsTyped: result.correct,
    keystrokes: result.keystrokes,
    errors: result.wrong,
    cpm: Math.min(TYPING_CPM_MAX, result.cpm),
    accuracy: result.accuracy,
    maxCombo: result.maxCombo,
    completed: true,
    items: result.items.slice(0, TYPING_SESSION_ITEMS_MAX).map((typed) => ({
      vocabularyId: typed.item.vocabularyId,
      text: typed.text.slice(0, 400),
      errors: typed.errors,
      durationMs: duration(typed.durationMs),
      skipped: typed.skipped,
    })),
  };
}

/** A phone laid aside in the middle counts no longer than this. */
const duration = (ms: number): number => Math.min(TYPING_COUNT_MAX, Math.round(ms));
