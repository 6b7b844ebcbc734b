/*
 * Runs `cn` over a table of class fragments and compares the joined string exactly, order
 * included. The rows cover skipped fragments, shorthands against single sides, sizes against
 * colours, and state and `dark:` prefixes.
 */
import { expect, test } from 'vitest';
import { cn } from './cn';
import { toneClasses } from './tone';

type Case = [Parameters<typeof cn>, string];

// A survivor keeps its place in the order. `p-4` outlasts a later `px-2` because top and bottom
// padding still come from it.
test.each<Case>([
  [['p-4', false, null, undefined, '', 'mt-2'], 'p-4 mt-2'],
  [[], ''],
  [['px-2 py-1', 'p-4'], 'p-4'],
  [['p-4', 'px-2'], 'p-4 px-2'],
  [['w-10 h-10', 'size-6'], 'size-6'],
  [['-mt-2', 'mt-4'], 'mt-4'],
  [['text-[15px] text-ink', 'text-muted'], 'text-[15px] text-muted'],
  [['text-sm text-ink text-center', 'text-lg'], 'text-ink text-center text-lg'],
  [['border border-line', 'border-brand/60'], 'border border-brand/60'],
  [['flex-1 flex-row font-semibold', 'flex-col font-bold'], 'flex-1 flex-col font-bold'],
  [['rounded-card', 'rounded-t-none'], 'rounded-card rounded-t-none'],
  [['active:opacity-70', 'opacity-50'], 'active:opacity-70 opacity-50'],
  [['dark:active:bg-app', 'active:dark:bg-ink'], 'active:dark:bg-ink'],
  [[toneClasses.brand.soft, 'bg-transparent'], 'bg-transparent'],
  [['bg-app dark:bg-app-dark', 'dark:bg-ink'], 'bg-app dark:bg-ink'],
  [['w-[calc(100%-10px)]', 'w-full'], 'w-full'],
])('%j becomes "%s"', (fragments, expected) => {
  expect(cn(...fragments)).toBe(expected);
});
