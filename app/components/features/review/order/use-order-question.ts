import type { ReviewQuestion } from '@wendle/common/contract';
import { useMemo, useRef, useState } from 'react';
import type { OrderResult } from '../session/review-rounds';
import {
  checkOrder,
  clearTiles,
  initialOrderState,
  moveTile,
  type OrderState,
  type OrderStep,
  orderResult,
  placeTile,
  removeTile,
  revealOrder,
} from './order-state';
import { buildSentenceTiles, shuffleTiles } from './sentence-tiles';
import { isSoundOrder } from './sound-order';

interface OrderQuestionOptions {
  example: NonNullable<ReviewQuestion['example']>;
  word: string;
  /** Called at every failed check. */
  onMiss: () => void;
  /** Called once, when the sentence is right or shown. */
  onPractice: (result: OrderResult) => void;
}

/** The sentence of a question while it is being built. */
export function useOrderQuestion({ example, word, onMiss, onPractice }: OrderQuestionOptions) {
  const { textJa, tokens } = example;
  const answer = useMemo(() => buildSentenceTiles(textJa, word, undefined, tokens), [textJa, word, tokens]);
  const pool = useMemo(() => shuffleTiles(answer), [answer]);
  const [state, setState] = useState(initialOrderState);
  // What follows in the same moment, such as a drop right after a tap, goes on from here.
  const latest = useRef(state);

  const isSound = (built: string) => isSoundOrder(built, tokens ?? []);
  const apply = (transition: (state: OrderState) => OrderStep) => {
    const before = latest.current;
    const step = transition(before);
    if (step.state === before) return;
    latest.current = step.state;
    setState(step.state);
    if (step.state.mistakes > before.mistakes) onMiss();
    // An outcome is final, so this comes once.
    if (step.state.outcome) onPractice(orderResult(step.state));
  };
  return {
    answer,
    pool,
    state,
    place: (id: string, index?: number) => apply((current) => placeTile(current, answer, id, index, isSound)),
    remove: (id: string) => apply((current) => removeTile(current, id)),
    move: (id: string, index: number) => apply((current) => moveTile(current, answer, id, index)),
    clear: () => apply(clearTiles),
    check: () => apply((current) => checkOrder(current, answer, isSound)),
    reveal: () => apply((current) => revealOrder(current, answer)),
    /** Once more, after it couldn't be sent. */
    report: () => onPractice(orderResult(latest.current)),
  };
}
