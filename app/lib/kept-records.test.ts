import { expect, it } from 'vitest';
import { isWhole, optional } from './kept-records';

interface Basket {
  owner: { name: string };
  note: string | null;
  fruits: ({ kind: 'apple'; count: number } | { kind: 'melon'; halves: boolean })[];
}

const isBasket = isWhole<Basket>({
  owner: { name: 'string' },
  note: optional('string'),
  fruits: [
    { kind: 'apple', count: 'number' },
    { kind: 'melon', halves: 'boolean' },
  ],
});

const whole = { owner: { name: 'Mio' }, note: null, fruits: [{ kind: 'melon', halves: true }] };

it.each([
  [whole, true],
  [{ ...whole, note: undefined, added: 1 }, true],
  [{ ...whole, note: 1 }, false],
  [{ ...whole, owner: undefined }, false],
  [{ ...whole, owner: {} }, false],
  [{ ...whole, fruits: undefined }, false],
  [{ ...whole, fruits: [{ kind: 'apple', count: 1 }, { kind: 'apple' }] }, false],
  [{ ...whole, fruits: [{ kind: 'apple', halves: true }] }, false],
  [null, false],
])('%j has all that its readers rely on: %s', (record, expected) => {
  expect(isBasket(record)).toBe(expected);
});
