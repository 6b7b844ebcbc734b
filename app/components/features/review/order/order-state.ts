import type { OrderResult } from '../session/review-rounds';
import type { SentenceTile } from './sentence-tiles';

/** A sentence being built. Whatever changes makes another record; the same one means that nothing has. */
export interface OrderState {
  /** Tile ids in the order of the answer. */
  readonly placed: readonly string[];
  /** Checks that failed. */
  readonly mistakes: number;
  /** After a failed check, which places hold the right tile; until the answer changes. */
  readonly wrongSlots: readonly boolean[] | null;
  /** A full answer was rearranged since its last check. */
  readonly needsCheck: boolean;
  readonly outcome: 'correct' | 'revealed' | null;
}

export type OrderEvent = 'correct' | 'wrong' | 'revealed' | null;

export interface OrderStep {
  readonly state: OrderState;
  readonly event: OrderEvent;
}

type Tiles = readonly SentenceTile[];

/** Whether a text is right as well as the sentence itself. */
type IsSound = (text: string) => boolean;

/** The failed check that shows the answer. */
export const MAX_WRONG_CHECKS = 2;

export const initialOrderState = (): OrderState => ({
  placed: [],
  mistakes: 0,
  wrongSlots: null,
  needsCheck: false,
  outcome: null,
});

/** The last tile checks the answer at once. */
export function placeTile(
  state: OrderState,
  tiles: Tiles,
  id: string,
  index?: number,
  isSound?: IsSound,
): OrderStep {
  const isKnown = tiles.some((tile) => tile.id === id);
  if (state.outcome || state.placed.includes(id) || !isKnown) return unchanged(state);
  const next = withAnswer(state, insertAt(state.placed, id, index));
  return next.placed.length === tiles.length
    ? checkOrder(next, tiles, isSound)
    : { state: next, event: null };
}

export function removeTile(state: OrderState, id: string): OrderStep {
  if (state.outcome || !state.placed.includes(id)) return unchanged(state);
  return { state: withAnswer(state, without(state.placed, id)), event: null };
}

export function moveTile(state: OrderState, tiles: Tiles, id: string, index?: number): OrderStep {
  if (state.outcome || !state.placed.includes(id)) return unchanged(state);
  const placed = insertAt(without(state.placed, id), id, index);
  if (placed.indexOf(id) === state.placed.indexOf(id)) return unchanged(state);
  const needsCheck = placed.length === tiles.length;
  return { state: { ...withAnswer(state, placed), needsCheck }, event: null };
}

export function clearTiles(state: OrderState): OrderStep {
  if (state.outcome || state.placed.length === 0) return unchanged(state);
  return { state: withAnswer(state, []), event: null };
}

export function checkOrder(state: OrderState, tiles: Tiles, isSound: IsSound = () => false): OrderStep {
  if (state.outcome || state.placed.length < tiles.length) return unchanged(state);
  const placed = state.placed.flatMap((id) => tiles.find((tile) => tile.id === id) ?? []);
  const slots = checkTileOrder(placed, tiles);
  const checked = { ...state, needsCheck: false };
  if (slots.every(Boolean) || isSound(placed.map(({ text }) => text).join('')))
    return { state: { ...checked, wrongSlots: null, outcome: 'correct' }, event: 'correct' };
  const mistakes = state.mistakes + 1;
  if (mistakes >= MAX_WRONG_CHECKS) return revealOrder({ ...checked, mistakes }, tiles);
  return { state: { ...checked, mistakes, wrongSlots: slots }, event: 'wrong' };
}

export function revealOrder(state: OrderState, tiles: Tiles): OrderStep {
  if (state.outcome) return unchanged(state);
  const answer = withAnswer(
    state,
    tiles.map(({ id }) => id),
  );
  return { state: { ...answer, outcome: 'revealed' }, event: 'revealed' };
}

/** Which places hold the right text: tiles that say the same can stand for each other. */
export const checkTileOrder = (placed: Tiles, correct: Tiles): boolean[] =>
  correct.map(({ text }, index) => placed[index]?.text === text);

export const orderResult = ({ mistakes, outcome }: OrderState): OrderResult => ({
  mistakes,
  revealed: outcome === 'revealed',
});

const unchanged = (state: OrderState): OrderStep => ({ state, event: null });

const withAnswer = (state: OrderState, placed: readonly string[]): OrderState => ({
  ...state,
  placed,
  wrongSlots: null,
  needsCheck: false,
});

const without = (ids: readonly string[], id: string): string[] => ids.filter((other) => other !== id);

/** At the end without an index. */
function insertAt(ids: readonly string[], id: string, index = ids.length): string[] {
  const place = Number.isFinite(index) ? Math.min(ids.length, Math.max(0, Math.trunc(index))) : ids.length;
  return [...ids.slice(0, place), id, ...ids.slice(place)];
}
