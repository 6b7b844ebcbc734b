import { expect, test } from 'vitest';
import { formatJlptLevelLabel } from './level-format';

test('a level is told however it was written', () => {
  const cases: [string | null, string | null][] = [
    ['n3', 'JLPT N3'],
    [' JLPT 2 ', 'JLPT N2'],
    ['jlptn1', 'JLPT N1'],
    ['4', 'JLPT N4'],
    ['N6', null],
    ['6', null],
    ['JLPT', null],
    [' ', null],
    [null, null],
  ];
  expect(cases.map(([level]) => formatJlptLevelLabel(level))).toEqual(cases.map(([, label]) => label));
});
