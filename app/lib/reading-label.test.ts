import { expect, it } from 'vitest';
import { readingLabel } from './reading-label';

it.each([
  ['食べる', ' たべる ', 'たべる'],
  ['日本', '日本', '日本'],
  ['テレビ', 'てれび', ''],
  ['テレビ', ' テレビ ', ''],
  ['食べる', null, ''],
])('shows beside %s, read %s, the text "%s"', (written, reading, label) => {
  expect(readingLabel(written, reading)).toBe(label);
});
