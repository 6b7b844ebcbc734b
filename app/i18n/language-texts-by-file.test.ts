/*
 * Follows one language file that arrives after its deadline: English is shown meanwhile, the
 * request fails, and the late file is still taken up. The test holds the French import back by
 * hand and moves the clock itself.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { STARTUP_REQUEST_TIMEOUT_MS } from '@/lib/timed-request';
import { bringLanguage, isLanguageHere, MESSAGES, messageLocale } from './messages';

/**
 * Hoisted because the mock factories run ahead of the module's ordinary constants.
 */
const french = vi.hoisted(() => ({ arrive: () => {} }));
// The factory runs at the first import of the French file and puts the real resolver into arrive,
// so the import hangs until the test calls it.
vi.mock('./fr/texts-fr', async () => {
  await new Promise<void>((resolve) => {
    french.arrive = resolve;
  });
  return { pack: { tabs: { me: 'Moi' } }, platformOverrides: {} };
});
// A late file leads to a reload attempt, which here does nothing, so the error goes on to the
// caller.
vi.mock('@/platform/reload-served-app', () => ({ reloadServedApp: async () => {} }));
// Puts the build that loads languages separately behind the name messages.ts depends on.
vi.mock('./language-texts', () => import('./language-texts-by-file'));

afterEach(() => vi.useRealTimers());

test('English stands in for a language that is late, and isn’t taken for it when it comes', async () => {
  vi.useFakeTimers();
  // The expectation is attached before the clock moves, so the rejection finds a handler waiting.
  const late = expect(bringLanguage('fr')).rejects.toThrow('late');
  expect([MESSAGES.fr.tabs.me, messageLocale('fr')]).toEqual(['Me', 'en']);
  await vi.advanceTimersByTimeAsync(STARTUP_REQUEST_TIMEOUT_MS);
  await late;

  french.arrive();
  // Waits, since the import settles some steps after arrive is called.
  await vi.waitFor(() => expect(isLanguageHere('fr')).toBe(true));
  expect([MESSAGES.fr.tabs.me, messageLocale('fr')]).toEqual(['Moi', 'fr']);
  // Asking again must succeed at once, despite the earlier failure.
  await bringLanguage('fr');
});
