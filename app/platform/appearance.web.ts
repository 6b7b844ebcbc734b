/*
 * Holds the chosen colour scheme in memory and follows the browser's dark preference while the
 * choice is 'system'. A change first sets the page's own scheme and then tells the hook's
 * subscribers.
 */
import { useSyncExternalStore } from 'react';
import { Uniwind } from 'uniwind';
import type { ColorScheme, ColorSchemeChoice } from './appearance';
import { createEmitter } from './emitter';

export type { ColorScheme, ColorSchemeChoice } from './appearance';

const changes = createEmitter();
const systemIsDark = window.matchMedia('(prefers-color-scheme: dark)');
let choice: ColorSchemeChoice = 'system';

systemIsDark.addEventListener('change', () => {
  showScheme();
  changes.emit();
});
// Runs at load, so it has to stand below `choice` and `systemIsDark`, which it reads at once.
showScheme();

export function getColorScheme(): ColorScheme {
  return choice === 'system' ? systemScheme() : choice;
}

export function setColorSchemeChoice(next: ColorSchemeChoice): void {
  choice = next;
  Uniwind.setTheme(next);
  showScheme();
  changes.emit();
}

export const useColorScheme = (): ColorScheme => useSyncExternalStore(changes.add, getColorScheme);

function systemScheme(): ColorScheme {
  return systemIsDark.matches ? 'dark' : 'light';
}

/** Scroll bars, form fields and the page behind the app follow the scheme too. */
function showScheme(): void {
  document.documentElement.style.colorScheme = getColorScheme();
}
