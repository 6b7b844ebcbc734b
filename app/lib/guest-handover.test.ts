import type { JlptLevel } from '@wendle/common';
import { beforeEach, expect, it, vi } from 'vitest';
import { guestLevelStore } from '@/state/guest-level';
import { guestReadingStore, installGuestReadingStorage } from '@/state/guest-reading';
import { guestTextStore, installGuestTextStorage } from '@/state/guest-texts';
import { setCurrentUserId } from './current-user';
import { handOverGuestReading, installGuestHandoverStorage } from './guest-handover';
import { createMemoryStorage } from './local-cache';
import { addDays } from './local-date';

const adoptReading = vi.hoisted(() => vi.fn());
vi.mock('./mobile-rpc', () => ({ mobileRpc: { app: { mobile: { guest: { adoptReading } } } } }));

let storage = createMemoryStorage();
const restart = () => {
  installGuestReadingStorage(storage);
  installGuestTextStorage(storage);
  installGuestHandoverStorage(storage);
};
beforeEach(() => {
  storage = createMemoryStorage();
  restart();
});

const lastReads = () => adoptReading.mock.lastCall?.[0].reads;

function signIn(userId: string) {
  setCurrentUserId(userId);
  return handOverGuestReading(userId);
}

it('tells one account of each article, once, also when the first try fails', async () => {
  await guestLevelStore.set('N4');
  guestReadingStore.noteOpened({ date: '2026-03-01', articleId: 'fox', level: 'N5' });
  guestReadingStore.noteRead('fox', '2026-03-01');
  guestReadingStore.noteRead('rain', '2026-03-02');
  const reads = [
    { articleId: 'fox', localDate: '2026-03-01', level: 'N5' },
    { articleId: 'rain', localDate: '2026-03-02', level: undefined },
  ];

  adoptReading.mockRejectedValueOnce(new Error('offline'));
  await expect(signIn('mio')).rejects.toThrow('offline');
  restart();
  expect(await signIn('ken')).toBe(false);
  expect(await handOverGuestReading('mio')).toBe(false);
  expect(await signIn('mio')).toBe(true);
  expect(await signIn('mio')).toBe(false);
  expect(adoptReading.mock.calls).toEqual([[{ reads, level: 'N4' }], [{ reads, level: 'N4' }]]);

  guestReadingStore.noteRead('snow', '2026-03-03');
  restart();
  expect(await signIn('ken')).toBe(true);
  expect(lastReads()).toEqual([expect.objectContaining({ articleId: 'snow' })]);
});

/** As the end of an article notes it. */
function read(articleId: string, level: JlptLevel, date: string): void {
  guestTextStore.noteRead({ articleId, level, date });
  guestReadingStore.noteRead(articleId, date);
}

it('tells each text of a story at its own level, on each day, whoever signs in with what was read since', async () => {
  read('bell', 'N3', '2026-03-05');
  read('bell', 'N2', '2026-03-05');
  read('bell', 'N3', '2026-03-06');
  read('bell', 'N3', '2026-03-06');
  restart();
  expect(await signIn('mio')).toBe(true);
  expect(lastReads()).toEqual([
    { articleId: 'bell', localDate: '2026-03-05', level: 'N3' },
    { articleId: 'bell', localDate: '2026-03-05', level: 'N2' },
    { articleId: 'bell', localDate: '2026-03-06', level: 'N3' },
  ]);
  read('bell', 'N2', '2026-03-07');
  read('fox', 'N5', '2026-03-07');
  expect(await signIn('ken')).toBe(true);
  expect(lastReads()).toEqual([
    { articleId: 'bell', localDate: '2026-03-07', level: 'N2' },
    { articleId: 'fox', localDate: '2026-03-07', level: 'N5' },
  ]);
});

it('tells of a story that was read before its texts were told apart, and of the text that was read since', async () => {
  guestReadingStore.noteOpened({ date: '2026-03-01', articleId: 'fox', level: 'N5' });
  for (const articleId of ['fox', 'clock', 'rain']) guestReadingStore.noteRead(articleId, '2026-03-01');
  read('fox', 'N3', '2026-03-05');
  read('clock', 'N3', '2026-03-05');
  expect(await signIn('mio')).toBe(true);
  expect(lastReads()).toEqual([
    { articleId: 'fox', localDate: '2026-03-01', level: 'N5' },
    { articleId: 'clock', localDate: '2026-03-01', level: 'N3' },
    { articleId: 'rain', localDate: '2026-03-01', level: undefined },
    { articleId: 'fox', localDate: '2026-03-05', level: 'N3' },
    { articleId: 'clock', localDate: '2026-03-05', level: 'N3' },
  ]);
  read('rain', 'N4', '2026-03-06');
  expect(await signIn('ken')).toBe(true);
  expect(lastReads()).toEqual([{ articleId: 'rain', localDate: '2026-03-06', level: 'N4' }]);
});

it('tells of a long record in several calls, each day once', async () => {
  const days = Array.from({ length: 900 }, (_, index) => addDays('2026-03-01', index));
  for (const day of days) read('bell', 'N3', day);
  adoptReading.mockClear();
  while (await signIn('mio'));
  const told = adoptReading.mock.calls.map(([{ reads }]) =>
    reads.map(({ localDate }: { localDate: string }) => localDate),
  );
  expect(told.map(({ length }) => length)).toEqual([400, 400, 100]);
  expect(told.flat()).toEqual(days);
});
