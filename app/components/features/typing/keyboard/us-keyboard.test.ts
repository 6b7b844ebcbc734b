/*
 * Checks the keyboard table against its finger lookup, and the mapping from HID usages to key ids.
 */
import { expect, test } from 'vitest';
import { fingerForKey, keyIdFromHidUsage, US_KEYBOARD } from './us-keyboard';

test('every row is as wide as the others, and every key has a finger', () => {
  for (const row of US_KEYBOARD) expect(row.reduce((width, key) => width + key.width, 0)).toBe(15);
  for (const { id, finger } of US_KEYBOARD.flat()) expect(fingerForKey(id)).toBe(finger);
  expect([fingerForKey('F'), fingerForKey('backspace'), fingerForKey('shift')]).toEqual([
    'leftIndex',
    'rightPinky',
    null,
  ]);
});

// The cases sit at the edges of the ranges, such as 29 and 30, and on usages without a key.
test.each([
  [4, 'a'],
  [29, 'z'],
  [30, '1'],
  [39, '0'],
  [40, 'enter'],
  [41, null],
  [50, null],
  [229, 'shift-right'],
  [230, null],
])('usage %i is the key %s', (usage, id) => {
  expect(keyIdFromHidUsage(usage)).toBe(id);
});
