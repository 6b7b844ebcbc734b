import { expect, test } from 'vitest';
import { BORDER, createTextIndex } from './text-index';

test('every text that holds the piece is found, and found once', () => {
  const index = createTextIndex(['to eat; to eat out', '', 'a beat', `eat${BORDER}drink`, 'great']);
  expect(index.find('eat')).toEqual([0, 2, 3, 4]);
  expect(index.find(`${BORDER}eat`)).toEqual([3]);
  expect(index.find(`${BORDER}drink${BORDER}`)).toEqual([3]);
  expect(index.find('')).toEqual([0, 1, 2, 3, 4]);
  expect(index.find('sleep')).toEqual([]);
});
