/*
 * Checks the badge texts and the image addresses of the tab icons.
 */
import { expect, it } from 'vitest';
import { badgeText } from './badge-text';
import { createNativeTabIconAssets, getTabIconXml } from './tab-icon-artwork';

// 99 is the last number shown as it is, and 0 still counts as a badge.
it.each([
  [100, '99+'],
  [99, '99'],
  [0, '0'],
  ['new', 'new'],
  [null, null],
  [undefined, null],
])('shows the badge %s as %s', (badge, expected) => {
  expect(badgeText(badge)).toBe(expected);
});

// Decoding the address must give back the document with its colour filled in.
it('gives icons as picture addresses in a colour of their own', () => {
  const { uri } = createNativeTabIconAssets('#123456', '#654321').profile.focused;
  expect(uri).toMatch(/^data:image\/svg\+xml;utf8,%3Csvg/);
  const document = decodeURIComponent(uri.replace('data:image/svg+xml;utf8,', ''));
  expect(document).toBe(getTabIconXml('profile').replaceAll('currentColor', '#123456'));
  expect(document).toContain('viewBox="-1.5 -1.5 27 27"');
});
