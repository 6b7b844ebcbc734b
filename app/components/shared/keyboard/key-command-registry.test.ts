/*
 * Pins down which screen owns a shared shortcut and how shortcuts are compared. The numbers passed
 * to `set` stand for screens, and the results also fix the order in which `active` lists its
 * commands.
 */
import { expect, it } from 'vitest';
import { type KeyCommand, KeyCommandRegistry } from './key-command-registry';

/**
 * The shared default key makes commands collide unless a test gives another one.
 */
const command = (title: string, input = 's', modifiers = ['command']): KeyCommand => ({
  input,
  modifiers,
  title,
  onPress: () => {},
});
const titles = (registry: KeyCommandRegistry) => registry.active().map((active) => active.command.title);

it('gives a shared key to the screen that came last, and back when it goes', () => {
  const registry = new KeyCommandRegistry();
  registry.set(1, [command('library'), command('close', 'escape', [])]);
  registry.set(2, [command('reader', 'S')]);
  // "S" and "s" are one key, and the winner keeps the place of the entry it replaced, ahead of
  // `close`.
  expect(titles(registry)).toEqual(['reader', 'close']);
  registry.set(2, []);
  expect(titles(registry)).toEqual(['library', 'close']);
});

it('keeps the turn of a screen that changes its list, and gives a new one after it had none', () => {
  const registry = new KeyCommandRegistry();
  registry.set(1, [command('one')]);
  registry.set(2, [command('two')]);
  registry.set(1, [command('one again')]);
  // Screen 1 keeps its order 0, so screen 2 with order 1 still wins.
  expect(titles(registry)).toEqual(['two']);
  registry.set(1, []);
  registry.set(1, [command('one last')]);
  // The empty list dropped the old order; screen 1 now comes back with order 2.
  expect(titles(registry)).toEqual(['one last']);
});

it('reads modifiers in any order and the last of two equal commands of one screen', () => {
  const registry = new KeyCommandRegistry();
  registry.set(1, [
    command('first', 'a', ['shift', 'command']),
    command('second', 'A', ['command', 'shift']),
  ]);
  // Sorting puts `command` before `shift`, whichever way they were given.
  expect(registry.active().map(({ id }) => id)).toEqual(['command+shift:a']);
  expect(titles(registry)).toEqual(['second']);
});
