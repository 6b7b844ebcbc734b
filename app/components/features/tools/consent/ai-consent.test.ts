/*
 * Checks that parseAiConsent drops a record of another version whole, but bad entries one by one.
 */
import { expect, test } from 'vitest';
import { parseAiConsent } from './ai-consent';

test.each([
  [{ version: 2, accepted: { audio: 5 } }, {}],
  [{ accepted: { audio: 5 } }, {}],
  [{ version: 1, accepted: null }, {}],
  [
    { version: 1, accepted: { audio: 0, translation: '7', sentenceBuilder: 7, other: 7 } },
    { sentenceBuilder: 7 },
  ],
])('of the stored record %j holds %j', (stored, accepted) => {
  // The result carries version 1 even where the stored record had 2 or none.
  expect(parseAiConsent(stored)).toEqual({ version: 1, accepted });
});
