import { replaceEqualDeep } from '@tanstack/react-query';
import type { TypingDeckItem, TypingMode } from '@wendle/common/typing-practice';
import { type Dispatch, useReducer } from 'react';
import { openStage, reduceStage, type StageAction, type StageState } from '../engine/stage-state';

/** The run of a deck. An equal deck goes on with it; another deck or another mode begins anew. */
export function useStage(
  items: readonly TypingDeckItem[],
  mode: TypingMode,
): [StageState, Dispatch<StageAction>] {
  const [stage, dispatch] = useReducer(reduceStage, null, () => openStage(items, mode));
  const deck = replaceEqualDeep(stage.deck, items);
  if (deck !== stage.deck || mode !== stage.mode) dispatch({ type: 'open', deck, mode });
  return [stage, dispatch];
}
