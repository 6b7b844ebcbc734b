/*
 * Checks how route parameters become a practice source, which typing mode a source gets, and that
 * the shuffle is repeatable. The arrival table covers precedence (record id, then words, then
 * level, then the last practised), unusable values, duplicates and repeated parameters.
 */
import { expect, test } from 'vitest';
import { shuffled } from './shuffled';
import { typingArrival, typingModeForSource } from './typing-arrival';

/**
 * Stands for the stored preferences, so `jlpt('N4', 3)` in the table means that nothing usable was
 * in the route.
 */
const last = { level: 'N4', group: 3 } as const;
const rid = '0f8fad5b-d9cb-469f-a165-70867728950e';
const jlpt = (level: string, group: number) => ({ source: { type: 'jlpt', level, group } });
const words = (...list: string[]) => ({ source: { type: 'words', words: list } });

test.each<[Record<string, unknown>, unknown]>([
  [{}, jlpt('N4', 3)],
  [{ level: 'n3' }, jlpt('N3', 1)],
  [{ level: 'N6', from: 'word-page' }, jlpt('N4', 3)],
  [
    { rid, w: '猫', from: 'sentence-builder' },
    { source: { type: 'sentence', recordId: rid }, via: 'sentence-builder' },
  ],
  [{ rid: 'abc', w: '猫、犬' }, words('猫', '犬')],
  [{ w: 'cat, 猫, 猫', from: 'nowhere' }, words('猫')],
  [
    { w: ['猫', '犬'], from: 'word-page' },
    { ...words('猫'), via: 'word-page' },
  ],
  [{ w: '猫,'.repeat(101), level: 'N1' }, jlpt('N1', 1)],
])('%j opens %j', (parameters, arrival) => {
  expect(typingArrival(parameters, last)).toEqual(arrival);
});

test('a text is typed sentence by sentence, and nothing else is', () => {
  const mode = (type: 'sentence' | 'mistakes', preferred: 'text' | 'word') =>
    typingModeForSource(type === 'sentence' ? { type, recordId: rid } : { type }, preferred);
  expect([mode('sentence', 'word'), mode('mistakes', 'text'), mode('mistakes', 'word')]).toEqual([
    'text',
    'kana',
    'word',
  ]);
});

// For run 1 the indexes drawn are 2, 1, 2 and 1: `abcde` becomes `abedc`, then `adebc`, and the
// last two swaps change nothing.
test.each([
  [1, 'adebc'],
  [2, 'cedab'],
])('run %i has its own order', (run, order) => {
  expect(shuffled([...'abcde'], run).join('')).toBe(order);
});
