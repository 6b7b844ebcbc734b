import { expect, test } from 'vitest';
import { wordSize } from './word-size';

test.each([
  ['猫', 300, 1, 52],
  ['ありがとう', 300, 1, 46],
  ['ありがとう', 224, 1.5, 29],
  ['ありがとう', 181, 1, 36],
  ['おばさん', 246, 1.5, 40],
  ['どうもありがとうございます', 224, 1, 20],
])('%s on a line of %i at text size %f is written in %i', (word, width, fontScale, fontSize) => {
  expect(wordSize(word, false, { width, fontScale }).fontSize).toBe(fontSize);
});

test('long words are written smaller where there is room, counting characters and not their halves', () => {
  const room = { width: 600, fontScale: 1 };
  expect([wordSize('食べ物屋さん', false, room), wordSize('𠮟る', false, room).fontSize]).toEqual([
    { fontSize: 40, lineHeight: 58 },
    52,
  ]);
  expect(wordSize('あいうえおかきくけこ', true, room)).toEqual({ fontSize: 36, lineHeight: 51 });
});
