import { useSyncExternalStore } from 'react';
import { Appearance } from 'react-native';
import { Uniwind } from 'uniwind';
import { createEmitter } from './emitter';

export type ColorScheme = 'light' | 'dark';
export type ColorSchemeChoice = ColorScheme | 'system';

const changes = createEmitter();
let choice: ColorSchemeChoice = 'system';

Appearance.addChangeListener(() => changes.emit());

/** The scheme in force: the user's choice, else the system's. */
export const getColorScheme = (): ColorScheme => (choice === 'system' ? systemScheme() : choice);

/** Takes effect at once, for colours read in code and for style classes alike. */
export function setColorSchemeChoice(next: ColorSchemeChoice): void {
  choice = next;
  Uniwind.setTheme(next);
  changes.emit();
}

export const useColorScheme = (): ColorScheme => useSyncExternalStore(changes.add, getColorScheme);

const systemScheme = (): ColorScheme => (Appearance.getColorScheme() === 'dark' ? 'dark' : 'light');
