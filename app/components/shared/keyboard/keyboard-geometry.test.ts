/*
 * Checks the keyboard arithmetic with plain numbers: how much of the window a keyboard covers, how
 * high a drawer may be, and where to scroll for a focused input. A null target means that no
 * scrolling is needed or possible.
 */
import { describe, expect, it } from 'vitest';
import { drawerMaxHeight, focusedInputScrollTarget, keyboardOverlap } from './keyboard-geometry';

describe('keyboardOverlap', () => {
  // The window is 800 high. A keyboard from -50 covers 800, not 850. With a known screen bottom,
  // one that ends at 620 floats and covers nothing, while one that ends at 799 still counts as
  // docked.
  it.each([
    ['no keyboard', null, undefined, 0],
    ['a keyboard without height', { screenY: 480, height: 0 }, undefined, 0],
    ['a docked keyboard', { screenY: 480, height: 320 }, undefined, 320],
    ['a keyboard above the window', { screenY: -50, height: 850 }, undefined, 800],
    ['a keyboard below the window', { screenY: 900, height: 100 }, undefined, 0],
    ['an unknown place', { screenY: Number.NaN, height: 320 }, undefined, 0],
    ['a floating keyboard', { screenY: 300, height: 320 }, 800, 0],
    ['a keyboard one point off the edge', { screenY: 479, height: 320 }, 800, 321],
  ])('of %s', (_case, frame, screenBottom, overlap) => {
    expect(keyboardOverlap(frame, 800, { screenBottom })).toBe(overlap);
  });
});

describe('drawerMaxHeight', () => {
  // With the keyboard up, 800 - 320 - 24 leaves 456, and the result stays 8 below that. A negative
  // rest becomes 0.
  it.each([
    ['with the keyboard up', 320, 500, 448],
    ['with the keyboard down', 0, 500, 500],
    ['without a limit of its own', 0, undefined, 800],
    ['with no room left', 790, 500, 0],
  ])('%s', (_case, keyboardInset, maxHeight, height) => {
    expect(drawerMaxHeight({ keyboardInset, maxHeight, topInset: 24, windowHeight: 800 })).toBe(height);
  });
});

describe('focusedInputScrollTarget', () => {
  const input = { inputHeight: 30, inputY: 400, offset: 100, viewportHeight: 300 };
  // The view shows 100 to 400 and the input ends at 430: 430 + 24 - 300 = 154. Content of 420 caps
  // that at 120. An input above gives 80 - 24 = 56; one too tall aligns its top, 400 - 24 = 376.
  // At 346.5 the target would be 100.5, too near to move.
  it.each([
    ['an input below the view', input, 154],
    ['an input below the view of a short content', { ...input, contentHeight: 420 }, 120],
    ['an input above the view', { ...input, inputY: 80 }, 56],
    ['an input taller than the view', { ...input, inputHeight: 290 }, 376],
    ['an input in full view', { ...input, inputY: 200 }, null],
    ['an input half a point off', { ...input, inputY: 346.5 }, null],
    ['a view without height', { ...input, viewportHeight: 0 }, null],
  ])('for %s', (_case, measures, target) => {
    expect(focusedInputScrollTarget(measures)).toBe(target);
  });
});
