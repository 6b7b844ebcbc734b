import { expect, it } from 'vitest';
import { createSha256 } from './sha256';

it.each([
  [0, 64],
  [55, 64],
  [56, 10],
  [64, 64],
  [1_000, 1],
  [200_003, 65_537],
])('sums %i bytes in pieces of %i', async (length, piece) => {
  const bytes = Uint8Array.from({ length }, (_, index) => (index * 31 + (index >> 8)) % 256);
  const sum = createSha256();
  for (let at = 0; at < length; at += piece) sum.add(bytes.subarray(at, at + piece));
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', bytes));
  expect(sum.finish()).toBe(Array.from(digest, (byte) => byte.toString(16).padStart(2, '0')).join(''));
});
