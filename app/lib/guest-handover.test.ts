import { beforeEach, expect, it, vi } from 'vitest';
import { guestLevelStore } from '@/state/guest-level';
import { guestReadingStore, installGuestReadingStorage } from '@/state/guest-reading';
import { setCurrentUserId } from './current-user';
import { handOverGuestReading, installGuestHandoverStorage } from './guest-handover';
import { createMemoryStorage } from './local-cache';

const adoptReading = vi.hoisted(() => vi.fn());
vi.mock('./mobile-rpc', () => ({ mobileRpc: { app: { mobile: { guest: { adoptReading } } } } }));

const storage = createMemoryStorage();
const restart = () => {
  installGuestReadingStorage(storage);
  installGuestHandoverStorage(storage);
};
beforeEach(restart);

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
    { articleId: 'rain', localDate: '2026-03-02', level: 'N4' },
  ];

  adoptReading.mockRejectedValueOnce(new Error('offline'));
  await expect(signIn('mio')).rejects.toThrow('offline');
  restart();
  expect(await signIn('ken')).toBe(false);
  expect(await handOverGuestReading('mio')).toBe(false);
  expect(await signIn('mio')).toBe(true);
  expect(await signIn('mio')).toBe(false);
  expect(adoptReading.mock.calls).toEqual([[{ reads }], [{ reads }]]);

  guestReadingStore.noteRead('snow', '2026-03-03');
  restart();
  expect(await signIn('ken')).toBe(true);
  expect(adoptReading).toHaveBeenLastCalledWith({ reads: [expect.objectContaining({ articleId: 'snow' })] });
});
