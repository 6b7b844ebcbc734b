/*
 * Checks that a file name joins hash and length in base 36 with the address's extension, or mp3 if
 * none is found.
 */
import { expect, test, vi } from 'vitest';
import { warmupFileName } from './speech-warmup';

vi.mock('@/lib/mobile-rpc', () => ({ mobileRpc: { app: {} } }));

test.each([
  ['abc', '3772q3-3.mp3'],
  ['https://media.example/words/neko.WAV?key=a.b', /^[a-z\d]+-18\.wav$/],
  ['https://media.example/neko', /\.mp3$/],
])('the file of %s', (address, name) => {
  expect(warmupFileName(address)).toEqual(typeof name === 'string' ? name : expect.stringMatching(name));
});
