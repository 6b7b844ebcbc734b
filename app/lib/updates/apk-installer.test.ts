/*
 * Runs the installer's download against a disk and a network held in memory. The hashing is real,
 * so packages are accepted or refused by their actual bytes. `disk` and `network` are shared by
 * all tests and set back before each; a test spoils one of them, then looks at the error, the
 * files left and the number of transfers.
 */
import { bytesToHex } from '@noble/hashes/utils.js';
import type { ApkAsset } from '@wendle/common/contract';
import { beforeEach, expect, it, vi } from 'vitest';
import { apkInstaller } from './apk-installer';

/**
 * Vitest moves `vi.mock` above the imports, so what the mocks use has to be hoisted with them.
 */
const { disk, network } = vi.hoisted(() => ({
  disk: { files: new Map<string, Uint8Array>(), free: 1e9, breaks: false },
  network: { answer: new Uint8Array(), error: null as Error | null, transfers: 0 },
}));
vi.mock('@/platform/files', () => ({
  cacheFiles: {
    list: async (folder: string) =>
      [...disk.files].map(([path, bytes]) => ({ name: path.slice(folder.length + 1), bytes: bytes.length })),
    async keepOnly(folder: string, name: string) {
      for (const path of disk.files.keys()) if (path !== `${folder}/${name}`) disk.files.delete(path);
    },
    remove: async (path: string) => void disk.files.delete(path),
    addressOf: async (path: string) => `file:///cache/${path}`,
    freeBytes: async () => disk.free,
    async *readPieces(path: string, size: number) {
      // The text matters: `ApkVerifyError` sets `memory` by finding `OutOfMemory` in the message.
      if (disk.breaks) throw new Error('java.lang.OutOfMemoryError');
      const bytes = disk.files.get(path) ?? new Uint8Array();
      for (let at = 0; at < bytes.length; at += size) yield bytes.subarray(at, at + size);
    },
    async download(_url: string, path: string) {
      // Counted before the error is thrown, so a failed transfer counts too.
      network.transfers += 1;
      if (network.error) throw network.error;
      disk.files.set(path, network.answer);
    },
  },
}));
// Opens a dialog, which knows the router.
vi.mock('@/platform/package-installer', () => ({ installPackage: async () => {} }));

const PIECE = 1024 * 1024;
/**
 * The five extra bytes make the last piece a short one: read by 64 KiB, this gives 48 full pieces
 * and one of 5 bytes.
 */
const right = Uint8Array.from({ length: 3 * PIECE + 5 }, (_, index) => index % 251);
/**
 * Byte 7 was 7 and becomes 255. The size stays the same, so only the digest can tell the two
 * apart.
 */
const damaged = right.with(7, 255);
/**
 * In capitals on purpose: the installer has to lower the case before it compares, as its own
 * digest comes in small letters.
 */
const sha256 = bytesToHex(new Uint8Array(await crypto.subtle.digest('SHA-256', right))).toUpperCase();
const apk: ApkAsset = { url: 'https://x', size: right.length, sha256 };
const path = `app-updates/wendle-update-${apk.sha256.slice(0, 16)}.apk`;

beforeEach(() => {
  // A package of another release lies in the folder at the start, so each test also shows that it
  // gets removed.
  disk.files = new Map([['app-updates/wendle-update-old.apk', right]]);
  // Exactly enough room: the package and the 32 MiB that must stay free. One byte less is refused.
  Object.assign(disk, { free: apk.size + 32 * PIECE, breaks: false });
  Object.assign(network, { answer: right, error: null, transfers: 0 });
});

const download = (signal = new AbortController().signal, onVerifying = () => {}) =>
  apkInstaller.download(apk, { signal, onProgress: () => {}, onVerifying });

it('fetches a package once, and keeps no other', async () => {
  expect(await download()).toBe(`file:///cache/${path}`);
  expect(await download()).toBe(`file:///cache/${path}`);
  expect([[...disk.files.keys()], network.transfers]).toEqual([[path], 1]);
});

it('fetches anew what lies there damaged', async () => {
  disk.files.set(path, damaged);
  await download();
  expect(disk.files.get(path)).toBe(right);
});

// The short package fails by its size, before any hashing, and gives the same error as a wrong
// digest.
it.each([
  ['a damaged package', () => (network.answer = damaged), { name: 'ApkChecksumError' }],
  ['one that was cut short', () => (network.answer = right.subarray(0, PIECE)), { name: 'ApkChecksumError' }],
  ['a broken connection', () => (network.error = new Error('fetch failed')), { message: 'fetch failed' }],
  ['a disk that fills up', () => (network.error = new Error('No space left')), { name: 'ApkStorageError' }],
  ['too little memory', () => (disk.breaks = true), { name: 'ApkVerifyError', memory: true }],
])('leaves nothing of %s', async (_name, spoil, error) => {
  spoil();
  await expect(download()).rejects.toMatchObject(error);
  expect([...disk.files.keys()]).toEqual([]);
});

it('asks for no byte without room for it', async () => {
  disk.free -= 1;
  await expect(download()).rejects.toMatchObject({ name: 'ApkStorageError' });
  expect(network.transfers).toBe(0);
});

it('ends the check with the panel, and takes it up again without a transfer', async () => {
  const panel = new AbortController();
  // The timer fires while the pieces are being hashed. An aborted check leaves the whole file in
  // place, so the second download only has to check it.
  await expect(download(panel.signal, () => setTimeout(() => panel.abort(), 0))).rejects.toThrow('Aborted');
  await download();
  expect(network.transfers).toBe(1);
});
