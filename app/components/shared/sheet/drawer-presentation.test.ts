/*
 * Pins down the pure geometry of drawers with tables of cases: which presentation a window gets,
 * how wide the panel is, how high a card may grow, and how these combine into one shape.
 */
import { describe, expect, it } from 'vitest';
import { cardHeightLimit, drawerShape, drawerWidth, resolveDrawerPresentation } from './drawer-presentation';

describe('resolveDrawerPresentation', () => {
  // A compact window ignores what was asked for.
  it.each([
    ['compact', 'side', 'bottom'],
    ['compact', undefined, 'bottom'],
    ['medium', undefined, 'card'],
    ['medium', 'side', 'side'],
    ['expanded', 'bottom', 'floatingBottom'],
  ] as const)('shows on a %s window, asked for %s, as %s', (windowClass, asked, shown) => {
    expect(resolveDrawerPresentation(windowClass, asked)).toBe(shown);
  });
});

describe('drawerWidth', () => {
  // Half of 801 rounds to 401, less the margin of 12 is 389. A card on 768 has 768 - 80 = 688,
  // which cuts 720 but not 640.
  it.each([
    ['side', 1024, undefined, 400],
    ['side', 800, undefined, 388],
    ['side', 801, undefined, 389],
    ['card', 768, 640, 640],
    ['card', 768, undefined, 560],
    ['card', 768, 720, 688],
    ['floatingBottom', 800, undefined, 600],
    ['bottom', 390, undefined, null],
  ] as const)('of a %s drawer on a window %i wide, card width %s, is %s', (shown, window, card, width) => {
    expect(drawerWidth(shown, window, card)).toBe(width);
  });
});

describe('cardHeightLimit', () => {
  // 900 - 24 - 16 - 80 = 780; 2000 would leave 1880 and meets the cap; 100 would leave -20 and is
  // raised to 0.
  it.each([
    [900, 780],
    [2000, 860],
    [100, 0],
  ])('on a window %i high is %i', (windowHeight, limit) => {
    expect(cardHeightLimit({ bottomInset: 16, topInset: 24, windowHeight })).toBe(limit);
  });
});

describe('drawerShape', () => {
  const insets = { top: 24, right: 0, bottom: 16 };
  // Only the card's heights are cut to the limit. The side panel drops them and closes over 400 +
  // 12 + 0 = 412.
  it.each([
    ['card', { height: 850, maxHeight: 900 }, { width: 560, height: 780, maxHeight: 780, closedOffset: 900 }],
    ['card', {}, { width: 560, height: undefined, maxHeight: 780, closedOffset: 900 }],
    ['side', { height: 850, maxHeight: 900 }, { width: 400, closedOffset: 412 }],
    ['bottom', { height: 850 }, { width: null, height: 850, maxHeight: undefined, closedOffset: 900 }],
  ] as const)('of a %s drawer that asks for %o', (presentation, asked, shape) => {
    expect(drawerShape(presentation, { width: 1024, height: 900 }, insets, asked)).toEqual(shape);
  });
});
