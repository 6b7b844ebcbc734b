import { expect, it, vi } from 'vitest';

it('leads a repeated start to the open screen, and a new link to its own', async () => {
  vi.resetModules();
  const { noteLeft, noteOpenPlace, placeToReopen } = await import('./open-place');
  expect(placeToReopen('wendle:///')).toBeNull();
  noteOpenPlace('/article/bakery-cat-n5');
  expect(placeToReopen('wendle:///')).toBe('/article/bakery-cat-n5');
  expect(placeToReopen('wendle://vocabulary/猫')).toBeNull();
  noteOpenPlace('/');
  noteLeft();
  expect(placeToReopen('wendle://vocabulary/猫')).toBeNull();
  noteOpenPlace('/vocabulary/猫');
  expect(placeToReopen('wendle://vocabulary/猫')).toBe('/vocabulary/猫');
});
