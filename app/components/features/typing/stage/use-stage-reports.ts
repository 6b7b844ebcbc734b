import type { TypingDeckItem } from '@wendle/common/typing-practice';
import { useEffect, useRef } from 'react';
import { dismissKeyboard } from '@/platform/keyboard';
import { runResult, type TypingRunResult } from '../engine/run-result';
import type { StageState } from '../engine/stage-state';

/** One item that is done. */
export interface TypingItemReport {
  /** Its place in the deck. */
  index: number;
  item: TypingDeckItem;
  errors: number;
  hints: number;
  durationMs: number;
  /** The stage never gives an answer away. */
  revealed: false;
}

interface StageReports {
  onItemDone?: (report: TypingItemReport) => void;
  onFinish?: (result: TypingRunResult) => void;
}

/** Tells of each item and of the run's end once, however often the screen is drawn. */
export function useStageReports(
  { items, session }: StageState,
  { onItemDone, onFinish }: StageReports,
): void {
  const told = useRef({ items, indices: new Set<number>(), finished: false });

  useEffect(() => {
    if (told.current.items !== items) told.current = { items, indices: new Set(), finished: false };
    const { indices, finished } = told.current;
    for (const [index, { item }] of items.entries()) {
      if (!session.itemDone[index] || indices.has(index)) continue;
      indices.add(index);
      onItemDone?.({
        index,
        item,
        errors: session.itemErrors[index] ?? 0,
        hints: session.itemHints[index] ?? 0,
        durationMs: Math.round(session.itemDurations[index] ?? 0),
        revealed: false,
      });
    }
    told.current.finished = session.status === 'finished';
    if (!told.current.finished || finished) return;
    dismissKeyboard();
    onFinish?.(runResult(session, items));
  }, [items, session, onItemDone, onFinish]);
}
