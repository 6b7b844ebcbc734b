/*
 * Runs openLink over a table of addresses and counts the calls to window.open, so that a refused
 * address shows as no call at all.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { openLink } from './links';

afterEach(() => vi.restoreAllMocks());

test.each([
  ['https://wendle.example/a', true],
  ['HTTP://wendle.example', true],
  ['mailto:hello@wendle.example', true],
  ['tel:+81312345678', true],
  ['sms:+81312345678', true],
  ['itms-apps://store.example/app/id123456', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['intent://scan#Intent;end', false],
  ['file:///etc/hosts', false],
  ['/a', false],
])('%j leaves the app: %s', async (url, opens) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(null);
  // A refused address rejects; that is swallowed here because the count below decides.
  await openLink(url).catch(() => {});
  expect(open).toHaveBeenCalledTimes(opens ? 1 : 0);
});
