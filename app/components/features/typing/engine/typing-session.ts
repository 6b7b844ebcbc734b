/*
 * Keeps the state of a typing run in a pure reducer: reduceTypingSession takes a state and an
 * action and returns the next state, without reading a clock itself. Reset, goto and
 * romajiBackspace are handled apart; the other actions pass through start, which sets a ready run
 * going, and then takeInput. Whatever scores goes through score, which adds to the totals and
 * hands a completed step to completeItem to pick the next item or finish. A finished run ignores
 * everything but reset. Time, speed and accuracy are derived from the state when asked for.
 */
import { applyCommittedText, type CommittedTextOptions } from './committed-text';
import { applyRomajiKey, romajiBackspace } from './romaji-keys';
import type { TypingTarget } from './typing-target';

/** One run through a list of items. Times are in ms; every action brings its own. */
export interface TypingSessionState {
  /**
   * Becomes running at the first input and finished when no item is left undone; only reset leads
   * out of finished.
   */
  readonly status: 'ready' | 'running' | 'finished';
  readonly count: number;
  /** The current item. */
  readonly index: number;
  /** Typable characters of it that are typed. */
  readonly position: number;
  /** Romaji typed towards its next kana. */
  readonly pending: string;
  /** A single n has completed the item before: a second one, typed out of habit, is no error. */
  readonly swallowN: boolean;
  readonly startedAt: number | null;
  readonly finishedAt: number | null;
  /**
   * Null before the run starts, so an item left by then gains no time.
   */
  readonly itemStartedAt: number | null;
  readonly correct: number;
  readonly wrong: number;
  /**
   * Raised by the keystroke action alone; romajiKey and commit leave it as it is.
   */
  readonly keystrokes: number;
  /** Correct characters since the last error. */
  readonly combo: number;
  readonly maxCombo: number;
  /**
   * This and the three lists below have one entry for each item, found by its index.
   */
  readonly itemErrors: readonly number[];
  /** Pieces that were shown before they were tapped. They are no errors of the run. */
  readonly itemHints: readonly number[];
  /**
   * Grows each time an item is left or completed, so coming back to one adds to its earlier time.
   */
  readonly itemDurations: readonly number[];
  readonly itemDone: readonly boolean[];
  /** A new record for each scoring event. */
  readonly feedback: TypingFeedback | null;
}

export interface TypingFeedback {
  /**
   * When a step completes an item, item or finish takes the place of correct or wrong.
   */
  readonly kind: 'wrong' | 'correct' | 'item' | 'finish';
  readonly at: number;
}

export type TypingSessionAction =
  | { type: 'reset'; count: number }
  | { type: 'keystroke'; at: number }
  | { type: 'setProgress'; at: number; position: number; pending?: string }
  | { type: 'recordError'; at: number; count?: number }
  | { type: 'takeHint'; at: number }
  | { type: 'completeItem'; at: number; chars: number }
  | ({
      type: 'commit';
      at: number;
      target: TypingTarget;
      text: string;
      /**
       * The item the text was typed for; without it the text goes to the current one.
       */
      index?: number;
    } & CommittedTextOptions)
  | {
      type: 'romajiKey';
      at: number;
      key: string;
      /** One text for the current item, or one for each. */
      expected: string | readonly string[];
      resetOnError?: boolean;
    }
  | { type: 'romajiBackspace' }
  | { type: 'goto'; at: number; index: number };

/**
 * What one input yields: the new place in the item, and the counts to add to the totals.
 */
interface ScoredStep {
  position: number;
  pending?: string;
  correct: number;
  wrong: number;
  completed: boolean;
  /**
   * Becomes swallowN for the item that follows.
   */
  autoN?: boolean;
}

export const createSessionState = (count: number): TypingSessionState => ({
  status: 'ready',
  count,
  index: 0,
  position: 0,
  pending: '',
  swallowN: false,
  startedAt: null,
  finishedAt: null,
  itemStartedAt: null,
  correct: 0,
  wrong: 0,
  keystrokes: 0,
  combo: 0,
  maxCombo: 0,
  itemErrors: Array<number>(count).fill(0),
  itemHints: Array<number>(count).fill(0),
  itemDurations: Array<number>(count).fill(0),
  itemDone: Array<boolean>(count).fill(false),
  feedback: null,
});

export function reduceTypingSession(
  state: TypingSessionState,
  action: TypingSessionAction,
): TypingSessionState {
  switch (action.type) {
    case 'reset':
      return createSessionState(action.count);
    case 'goto':
      return goTo(state, action.index, action.at);
    // Changes only the pending letters, so kana already completed stay. It carries no time and
    // can't start the run.
    case 'romajiBackspace':
      return state.status === 'finished' || state.pending === ''
        ? state
        : { ...state, pending: romajiBackspace({ done: state.position, pending: state.pending }).pending };
    case 'commit':
      // Checked before start, so a commit that arrives after the item has changed neither scores
      // nor sets the run going.
      if (action.index !== undefined && action.index !== state.index) return state;
      break;
  }
  return state.status === 'finished' ? state : takeInput(start(state, action.at), action);
}

export function sessionElapsedMs({ startedAt, finishedAt }: TypingSessionState, now: number): number {
  // Stands still once finishedAt is set. A now earlier than startedAt gives 0.
  return startedAt === null ? 0 : Math.max(0, (finishedAt ?? now) - startedAt);
}

/** Characters a minute. */
export function sessionCpm(state: TypingSessionState, now: number): number {
  // 90 correct characters in 30,000 ms are 0.5 minutes, which gives 180.
  const minutes = sessionElapsedMs(state, now) / 60_000;
  return minutes > 0 ? Math.round(state.correct / minutes) : 0;
}

export function sessionAccuracy({ correct, wrong }: TypingSessionState): number {
  // With nothing scored yet the accuracy is 1, which avoids 0 / 0; 45 correct and 5 wrong give
  // 0.9.
  return correct + wrong === 0 ? 1 : correct / (correct + wrong);
}

/**
 * The actions that count as input: each of them starts a run that is still ready.
 */
type TypingInput = Exclude<TypingSessionAction, { type: 'reset' | 'goto' | 'romajiBackspace' }>;

function takeInput(state: TypingSessionState, action: TypingInput): TypingSessionState {
  const { position, pending } = state;
  switch (action.type) {
    case 'keystroke':
      return { ...state, keystrokes: state.keystrokes + 1 };
    case 'setProgress':
      // Moves without scoring. Leaving out pending clears the letters held so far.
      return { ...state, position: Math.max(0, action.position), pending: action.pending ?? '' };
    case 'recordError':
      return score(state, action.at, {
        position,
        pending,
        correct: 0,
        wrong: action.count ?? 1,
        completed: false,
      });
    case 'takeHint':
      return { ...state, itemHints: replaced(state.itemHints, state.index, (hints) => hints + 1) };
    case 'completeItem': {
      // At least 1, so that completing an item always raises correct and the combo.
      const chars = Math.max(1, action.chars);
      return score(state, action.at, { position: chars, correct: chars, wrong: 0, completed: true });
    }
    case 'commit': {
      const result = applyCommittedText(action.target, position, action.text, action);
      // Text that scores nothing leaves position and feedback alone, though it may already have
      // started the run.
      return result.correct + result.wrong > 0 ? score(state, action.at, result) : state;
    }
    case 'romajiKey':
      return pressRomajiKey(state, action);
  }
}

function pressRomajiKey(
  state: TypingSessionState,
  { at, key, expected, resetOnError = false }: Extract<TypingInput, { type: 'romajiKey' }>,
): TypingSessionState {
  const { position, pending } = state;
  const text = typeof expected === 'string' ? expected : (expected[state.index] ?? '');
  const letter = key.toLowerCase();
  const result = applyRomajiKey(text, { done: position, pending }, letter);
  if (!result.wrong)
    return score(state, at, { ...result, position: result.done, correct: result.accepted, wrong: 0 });
  // Reached only when the key doesn't fit, so an item that begins with n takes it as usual. The
  // flag is used up here: one more stray n is an error.
  if (state.swallowN && letter === 'n' && position === 0 && pending === '')
    return { ...state, swallowN: false };
  // With resetOnError the item begins again, but the characters already counted stay in correct.
  return score(state, at, {
    position: resetOnError ? 0 : position,
    pending: resetOnError ? '' : pending,
    correct: 0,
    wrong: 1,
    completed: false,
  });
}

function score(state: TypingSessionState, at: number, step: ScoredStep): TypingSessionState {
  // maxCombo takes this sum before an error clears the combo: at combo 5, a step with 3 correct
  // and 1 wrong gives 8 to maxCombo and leaves combo at 0.
  const combo = state.combo + step.correct;
  const scored: TypingSessionState = {
    ...state,
    position: step.position,
    pending: step.pending ?? '',
    swallowN: false,
    correct: state.correct + step.correct,
    wrong: state.wrong + step.wrong,
    combo: step.wrong > 0 ? 0 : combo,
    maxCombo: Math.max(state.maxCombo, combo),
    itemErrors: replaced(state.itemErrors, state.index, (errors) => errors + step.wrong),
    feedback:
      step.wrong > 0 ? { kind: 'wrong', at } : step.correct > 0 ? { kind: 'correct', at } : state.feedback,
  };
  // Comes last because completeItem moves index on, and the errors above belong to the item being
  // left.
  return step.completed ? completeItem(scored, at, step.autoN === true) : scored;
}

function completeItem(state: TypingSessionState, at: number, swallowN: boolean): TypingSessionState {
  const itemDone = replaced(state.itemDone, state.index, () => true);
  const done = { ...leaveItem(state, at), itemDone };
  // Undone items after this one come first, then the search wraps to the start. Of four items with
  // 1 and 3 done, completing 2 finds nothing later and goes to 0.
  const later = itemDone.indexOf(false, state.index + 1);
  const next = later >= 0 ? later : itemDone.indexOf(false);
  if (next < 0) return { ...done, status: 'finished', finishedAt: at, feedback: { kind: 'finish', at } };
  return {
    ...done,
    index: next,
    position: 0,
    pending: '',
    swallowN,
    itemStartedAt: at,
    feedback: { kind: 'item', at },
  };
}

function goTo(state: TypingSessionState, index: number, at: number): TypingSessionState {
  // Going to the current item is ignored as well, so its progress isn't cleared.
  if (index < 0 || index >= state.count || index === state.index || state.status === 'finished') return state;
  return {
    ...leaveItem(state, at),
    index,
    position: 0,
    pending: '',
    swallowN: false,
    itemStartedAt: state.status === 'running' ? at : null,
  };
}

/** Adds the time spent on the current item. */
const leaveItem = (state: TypingSessionState, at: number): TypingSessionState => ({
  ...state,
  itemDurations: replaced(
    state.itemDurations,
    state.index,
    (duration) => duration + at - (state.itemStartedAt ?? at),
  ),
});

/** The first input starts the run. */
const start = (state: TypingSessionState, at: number): TypingSessionState =>
  state.status === 'ready' ? { ...state, status: 'running', startedAt: at, itemStartedAt: at } : state;

/**
 * Copies the list with one entry changed, so earlier states keep theirs.
 */
const replaced = <Item>(
  items: readonly Item[],
  index: number,
  change: (item: Item) => Item,
): readonly Item[] => items.map((item, place) => (place === index ? change(item) : item));
