import { expect, test } from 'vitest';
import { activeWordIndex } from './active-word-index';
import { formatDateTime } from './format-date-time';
import { generationErrorMessage } from './generation-job';
import { createRequestId } from './request-id';

test.each([
  [
    { code: 'TOO_MANY_REQUESTS', message: 'DAILY_QUOTA_EXHAUSTED' },
    "You've used today's runs. Please try again tomorrow.",
  ],
  [{ code: 'BAD_REQUEST', message: 'TEXT_LIMIT' }, "The text is too long, or there's nothing to read aloud."],
  [{ code: 'UNAUTHORIZED', message: 'Unauthorized' }, "You've been signed out. Please sign in again."],
  [{ code: 401, message: 'toString' }, 'Generation failed. Please try again later.'],
  [undefined, 'Generation failed. Please try again later.'],
])('a refusal of %j reads "%s"', (error, text) => {
  expect(generationErrorMessage(error)).toBe(text);
});

test.each([
  [0.05, -1],
  [0.1, 0],
  [0.2, 0],
  [0.25, 0],
  [0.3, 1],
  [9, 1],
  [-1, -1],
  [Number.NaN, -1],
])('at %s s word %s is spoken', (seconds, index) => {
  const words = [
    { startTimeMs: 100, endTimeMs: 200 },
    { startTimeMs: 300, endTimeMs: 400 },
  ];
  expect(activeWordIndex(words, seconds)).toBe(index);
  expect(activeWordIndex([], seconds)).toBe(-1);
});

test('a request has a random UUID, whatever the device can give', () => {
  const uuid = /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/;
  expect(createRequestId()).toMatch(uuid);
  expect(createRequestId({})).toMatch(uuid);
  expect(createRequestId({ getRandomValues: (bytes) => void bytes.fill(255) })).toBe(
    'ffffffff-ffff-4fff-bfff-ffffffffffff',
  );
});

test('a record without a date shows none', () => {
  expect(formatDateTime('soon')).toBe('');
});
