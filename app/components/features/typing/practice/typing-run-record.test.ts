/*
 * Checks that a finished run is cut down to the limits of a saved session.
 */
import { expect, test } from 'vitest';
import { typingRunRecord } from './typing-run-record';

test('a run that lay aside, or was over in no time, stays within what the server takes', () => {
  // Shared by all the typed entries below; the fields that matter here are the vocabulary id and
  // the overlong text.
  const item = { key: 'a', vocabularyId: 'w', text: '', reading: '', tokens: null, definition: '' };
  const typed = {
    item: { ...item, jlptLevel: null, audioUrl: null, example: null },
    text: '長'.repeat(500),
    errors: 1,
    durationMs: 4_000_000.6,
    skipped: false,
  };
  const result = {
    startedAt: 1,
    durationMs: 4_000_000.4,
    cpm: 36_000,
    accuracy: 1,
    correct: 12,
    wrong: 0,
    keystrokes: 0,
    maxCombo: 12,
    items: Array(250).fill(typed),
  };
  // Breaks several limits at once: 4,000,000.4 ms becomes 1,000,000, a title of 200 characters
  // becomes 160, and 250 items become 200. `charsTyped` comes from `correct`, hence 12.
  const record = typingRunRecord(result, {
    source: { type: 'mistakes' },
    title: '長'.repeat(200),
    mode: 'kana',
    inputMethod: 'romaji',
  });
  expect(record).toMatchObject({ durationMs: 1_000_000, cpm: 2000, charsTyped: 12 });
  expect([record.title.length, record.items.length]).toEqual([160, 200]);
  expect(record.items[0]).toMatchObject({ vocabularyId: 'w', durationMs: 1_000_000 });
  expect(record.items[0]?.text).toHaveLength(400);
});
