import { expect, test } from 'vitest';
import { DEFAULT_TYPING_PREFERENCES, parseTypingPreferences } from './typing-preferences';

test('each field that is missing or wrong falls back by itself', () => {
  expect(parseTypingPreferences({})).toEqual(DEFAULT_TYPING_PREFERENCES);
  expect(
    parseTypingPreferences({ mode: 'text', level: 'n3', group: 2.5, showReading: 'no', shuffle: true }),
  ).toEqual({ ...DEFAULT_TYPING_PREFERENCES, shuffle: true });
  const stored = { mode: 'sentence', inputMode: 'keyboard', inputMethod: 'romaji', level: 'N2', group: 250 };
  expect(parseTypingPreferences(stored)).toEqual({ ...DEFAULT_TYPING_PREFERENCES, ...stored });
});
