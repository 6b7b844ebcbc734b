/*
 * Sums up a typing session as plain figures for the whole run and for each item. It reads the
 * session state without changing it and can be called before the run has ended.
 */
import type { TypingDeckItem } from '@wendle/common/typing-practice';
import type { TypingStageItem } from './stage-items';
import { sessionAccuracy, sessionCpm, sessionElapsedMs, type TypingSessionState } from './typing-session';

/** What a run comes to, up to its end or to this moment. */
export interface TypingRunResult {
  startedAt: number;
  durationMs: number;
  /** Characters a minute. */
  cpm: number;
  /** From 0 to 1. */
  accuracy: number;
  correct: number;
  wrong: number;
  keystrokes: number;
  maxCombo: number;
  /**
   * Joined by index with the session's lists, so the items must be in the order in which they were
   * played.
   */
  items: TypedItem[];
}

interface TypedItem {
  item: TypingDeckItem;
  text: string;
  errors: number;
  durationMs: number;
  skipped: boolean;
}

export function runResult(state: TypingSessionState, items: readonly TypingStageItem[]): TypingRunResult {
  // Read once, so that start, duration and speed refer to the same moment.
  const end = state.finishedAt ?? Date.now();
  return {
    startedAt: state.startedAt ?? end,
    durationMs: sessionElapsedMs(state, end),
    cpm: sessionCpm(state, end),
    accuracy: sessionAccuracy(state),
    correct: state.correct,
    wrong: state.wrong,
    keystrokes: state.keystrokes,
    maxCombo: state.maxCombo,
    items: items.map(({ item, text }, index) => ({
      item,
      text,
      errors: state.itemErrors[index] ?? 0,
      durationMs: Math.round(state.itemDurations[index] ?? 0),
      skipped: !state.itemDone[index],
    })),
  };
}
