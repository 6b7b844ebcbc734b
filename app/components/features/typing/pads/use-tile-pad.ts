/*
 * Holds the state of a pad on which tiles are tapped in order to build an answer. A tap goes to
 * check; a right one is placed and reported as progress, a wrong one is marked for a moment and
 * reported as a mistake. The state carries its item key, so a new item starts empty.
 */
import { useEffect, useRef, useState } from 'react';
import { monotonicNow } from '@/platform/clock';
import type { TileTapResult } from '../engine/tile-tap';
import { characterCount } from '../engine/typing-target';

/** What a pad tells of the answer that is being built on it. */
export interface TilePadReports {
  /** Characters placed so far. */
  onProgress?: (characters: number) => void;
  onMistake: () => void;
  /** The right tile was tapped because it was shown. */
  onHintTaken?: () => void;
  /** The characters of the whole answer, at least 1. */
  onComplete: (characters: number) => void;
}

interface Tile {
  readonly id: string;
  readonly text: string;
}

interface TilePadOptions extends TilePadReports {
  /** Another one begins anew. */
  itemKey: string;
  answer: readonly string[];
  tiles: readonly Tile[];
  /**
   * Judges a tap from the ids placed so far and changes nothing itself.
   */
  check: (placedIds: readonly string[], tappedId: string) => TileTapResult;
}

export type TileState = 'plain' | 'placed' | 'wrong' | 'hinted';

const WRONG_TILE_MS = 320;
/** So soon a second tap still belongs to the answer before. */
const SECOND_TAP_MS = 400;

interface PadState {
  readonly itemKey: string;
  readonly placedIds: readonly string[];
  readonly wrongId: string | null;
  readonly hint: boolean;
}

const emptyPad = (itemKey: string): PadState => ({ itemKey, placedIds: [], wrongId: null, hint: false });

/** Tiles tapped in order build an answer. */
export function useTilePad({
  itemKey,
  answer,
  tiles,
  check,
  onProgress,
  onMistake,
  onHintTaken,
  onComplete,
}: TilePadOptions) {
  const [kept, setPad] = useState(() => emptyPad(itemKey));
  const pad = kept.itemKey === itemKey ? kept : emptyPad(itemKey);
  // Setting state while rendering makes React render again at once; this pass already uses the
  // empty pad.
  if (pad !== kept) setPad(pad);
  const { placedIds, wrongId, hint } = pad;
  // A ref outside the pad state, so it outlives the change of item that a completion brings.
  const completedAt = useRef(Number.NEGATIVE_INFINITY);

  useEffect(() => {
    if (wrongId === null) return;
    // Updates from the current state, so tiles placed in the meantime are kept.
    const timer = setTimeout(() => setPad((current) => ({ ...current, wrongId: null })), WRONG_TILE_MS);
    return () => clearTimeout(timer);
  }, [wrongId]);

  // Counts characters, not tiles: with the answer きょ, う one placed tile gives 2.
  const lengthOf = (count: number) => characterCount(answer.slice(0, count).join(''));
  const expected = answer[placedIds.length];
  // Searched by text, so of two equal tiles the first one not yet placed is shown.
  const hintedId = hint
    ? tiles.find(({ id, text }) => text === expected && !placedIds.includes(id))?.id
    : undefined;

  const keep = (count: number) => {
    setPad({ ...pad, placedIds: placedIds.slice(0, count) });
    onProgress?.(lengthOf(count));
  };

  return {
    placed: placedIds.flatMap((id) => tiles.find((tile) => tile.id === id) ?? []),
    stateOf(id: string): TileState {
      if (placedIds.includes(id)) return 'placed';
      if (id === wrongId) return 'wrong';
      return id === hintedId ? 'hinted' : 'plain';
    },
    tap(id: string) {
      const { correct, selectedIds, completed } = check(placedIds, id);
      if (!correct) {
        // A quick double tap on the last tile can land on the next item, so a wrong tap this soon
        // on an empty pad is dropped. A right one still counts.
        if (placedIds.length === 0 && monotonicNow() - completedAt.current < SECOND_TAP_MS) return;
        setPad({ ...pad, wrongId: id });
        onMistake();
        return;
      }
      setPad({ ...pad, placedIds: selectedIds, hint: false });
      if (hint) onHintTaken?.();
      onProgress?.(lengthOf(selectedIds.length));
      if (!completed) return;
      completedAt.current = monotonicNow();
      onComplete(Math.max(1, lengthOf(answer.length)));
    },
    // Needs at least one placed tile; the pads disable their controls for it while there is none.
    removeLast: () => keep(placedIds.length - 1),
    clear: () => keep(0),
    showHint: () => setPad({ ...pad, hint: true }),
  };
}
