import { expect, it } from 'vitest';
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

const tiles = ['私', 'は', '猫', 'は'].map((text, index) => ({
  id: String(index),
  text,
  target: text === '猫',
}));

type Move = (state: OrderState) => OrderStep;

const place =
  (id: string, index?: number): Move =>
  (state) =>
    placeTile(state, tiles, id, index);
const move =
  (id: string, index?: number): Move =>
  (state) =>
    moveTile(state, tiles, id, index);
const check: Move = (state) => checkOrder(state, tiles);
const reveal: Move = (state) => revealOrder(state, tiles);

function play(...moves: Move[]): OrderStep {
  const start: OrderStep = { state: initialOrderState(), event: null };
  return moves.reduce((step, next) => next(step.state), start);
}

it('ends with the last tile, whichever of two equal ones stands where', () => {
  const { state, event } = play(place('0'), place('3'), place('2'), place('1'));
  expect([event, state.outcome, orderResult(state)]).toEqual([
    'correct',
    'correct',
    { mistakes: 0, revealed: false },
  ]);
});

it('marks what is out of place, lets it be rearranged, and shows the answer at the second mistake', () => {
  const wrong = play(place('2'), place('1'), place('0'), place('3'));
  expect([wrong.event, wrong.state.wrongSlots]).toEqual(['wrong', [false, true, false, true]]);
  const rearranged = move('2', 1)(wrong.state).state;
  expect([rearranged.wrongSlots, rearranged.needsCheck, rearranged.placed.join('')]).toEqual([
    null,
    true,
    '1203',
  ]);
  const revealed = check(rearranged);
  expect([revealed.event, revealed.state.placed.join(''), orderResult(revealed.state)]).toEqual([
    'revealed',
    '0123',
    { mistakes: 2, revealed: true },
  ]);
  const right = check(move('0', 0)(move('2', 2)(wrong.state).state).state);
  expect([right.event, orderResult(right.state)]).toEqual(['correct', { mistakes: 1, revealed: false }]);
});

it('puts a tile where it is dropped, within the answer', () => {
  const dropped = [-3, 99, Number.NaN, 1.7, undefined].map((index) =>
    play(place('0'), place('1'), place('2', index)).state.placed.join(''),
  );
  expect(dropped).toEqual(['201', '012', '012', '021', '012']);
});

it.each<[string, Move[], Move]>([
  ['a tile that is placed already', [place('0')], place('0')],
  ['an unknown tile', [], place('9')],
  ['a tile at its own place', [place('0'), place('1')], move('1', 1)],
  ['a tile that was never placed', [place('0')], (state) => removeTile(state, '1')],
  ['an empty answer', [], clearTiles],
  ['an answer with gaps', [place('0')], check],
  ['a sentence that is finished', [reveal], place('0')],
  ['a sentence that is finished', [reveal], reveal],
])('%s changes nothing', (_what, before, last) => {
  const { state } = play(...before);
  expect(last(state)).toEqual({ state, event: null });
  expect(last(state).state).toBe(state);
});
