/*
 * Checks the comparison composer as a pure function: when a run may start, what the label and
 * quota say, when the text counts as changed, and how history records are labelled. Each case
 * overrides a few fields of one valid input. The expected labels are the English messages.
 */
import type { ComparisonAccess } from '@wendle/common/contract';
import { expect, test } from 'vitest';
import { comparisonComposer, comparisonHistoryItem } from './comparison-composer';

/**
 * The narrow limits of 2 and 8 let short texts fall on either side.
 */
const access: ComparisonAccess = {
  enabled: true,
  activeId: null,
  dailyLimit: 10,
  quota: { remainingCount: 3 },
  resetsAt: '2027-01-02T00:00:00.000Z',
  minCharacters: 2,
  maxCharacters: 8,
};
const compose = (change: Partial<Parameters<typeof comparisonComposer>[0]>) =>
  comparisonComposer({ access, text: '雨です。', busy: false, resultText: undefined, ...change });

// The second row is 11 UTF-16 units long but 7 characters once trimmed, with 𠮟 counted as one, so
// it fits in 8. '雨' is one too short, 'あめです。' has no kanji, and the nine characters of '雨が降りました。え'
// are one too many.
test.each([
  [{}, true],
  [{ text: ' 𠮟られました。\r\n' }, true],
  [{ text: '雨' }, false],
  [{ text: 'あめです。' }, false],
  [{ text: '雨が降りました。え' }, false],
  [{ busy: true }, false],
  [{ access: undefined }, false],
  [{ access: { ...access, enabled: false } }, false],
  [{ access: { ...access, activeId: 'one' } }, false],
  [{ access: { ...access, quota: { remainingCount: 0 } } }, false],
])('%j can be compared: %s', (change, expected) => {
  expect(compose(change).canGenerate).toBe(expected);
});

// Without access the limits fall back to the shared constants and the numbers to dashes.
test('tells what is left, also before that is known', () => {
  expect(compose({ access: undefined })).toMatchObject({
    min: 2,
    max: 50,
    label: 'Compare',
    quotaSummary: '– of – left today',
  });
  const out = compose({ access: { ...access, quota: { remainingCount: 0 } } });
  expect(out.label).toBe('No runs left today');
  expect(out.quotaSummary).toMatch(/^0 of 10 left today\nRefills ./);
});

// Outer spaces are no change, and neither is a text that is blank after trimming.
test.each([
  [' 雨です。 ', false],
  ['雪です。', true],
  [' ', false],
])('after the comparison of 雨です。, %j has changed: %s', (text, changed) => {
  expect(compose({ text, resultText: '雨です。' }).changed).toBe(changed);
});

test('a record tells when it came to nothing', () => {
  const entry = { id: 'one', input: { text: '' }, createdAt: '2027-01-01T00:00:00.000Z' };
  expect(comparisonHistoryItem({ ...entry, status: 'failed' })).toMatchObject({
    title: '(no text)',
    badge: { label: 'Failed', tone: 'danger' },
  });
  expect(comparisonHistoryItem({ ...entry, status: 'running' }).badge?.tone).toBe('warning');
  expect(comparisonHistoryItem({ ...entry, status: 'succeeded' }).badge).toBeUndefined();
});
