/*
 * Checks which palette `colors` answers from, which components redraw after a switch, and whether
 * the stylesheet's colours agree with the palettes. A switch takes two steps here:
 * `setActiveTheme` changes what a read returns, then `notifyThemeChange` makes mounted components
 * look again. The active theme is module state, so it goes back to light after each test.
 */
import { act, render } from '@testing-library/react';
import { memo } from 'react';
import { afterEach, expect, test } from 'vitest';
import globalCss from '@/global.css?raw';
import {
  colors,
  darkColors,
  getThemeColors,
  lightColors,
  notifyThemeChange,
  setActiveTheme,
  useThemeRefresh,
} from './theme';
import { toneColor } from './tone';
import { type Color, useColor } from './use-color';

afterEach(() => setActiveTheme('light'));

test('colours answer from the theme that is active at the moment of reading', () => {
  setActiveTheme('dark');
  expect([colors.ink, toneColor('success'), toneColor('brand')]).toEqual(['#F4EFE6', '#8CB6B5', '#B33A3A']);
  setActiveTheme('light');
  expect([colors.ink, toneColor('success'), toneColor('brand')]).toEqual(['#1B1B1B', '#3D6972', '#B33A3A']);
});

test('only the scheme "dark" gives the dark palette', () => {
  expect(getThemeColors('dark')).toBe(darkColors);
  for (const scheme of ['light', null, undefined, 'Dark']) expect(getThemeColors(scheme)).toBe(lightColors);
});

/**
 * Counted at module level, so the expected 1 holds only while a single test renders `InkName`.
 */
let draws = 0;
const InkName = memo(() => {
  useThemeRefresh();
  draws += 1;
  return <p>{colors.ink}</p>;
});

test('a memoised component redraws at a theme switch, and not at a notification without one', () => {
  const { container } = render(<InkName />);
  // The theme is still light, so `useSyncExternalStore` sees the same snapshot and skips the
  // redraw.
  act(notifyThemeChange);
  expect(draws).toBe(1);
  setActiveTheme('dark');
  act(notifyThemeChange);
  expect(container.textContent).toBe(darkColors.ink);
});

/**
 * Its props stay the same across the switch, so a redraw can only come from the subscription
 * inside `useColor`.
 */
const Icon = memo(({ color }: { color: Color }) => <p>{useColor(color)}</p>);

test('a colour given by its name follows the theme, any other stays', () => {
  const { container } = render([<Icon key="named" color="ink" />, <Icon key="plain" color="#123456" />]);
  setActiveTheme('dark');
  act(notifyThemeChange);
  expect(container.textContent).toBe(`${darkColors.ink}#123456`);
});

test('the class names draw the same colours as the palettes', () => {
  const classColors = [...globalCss.matchAll(/--color-([\w-]+): (#\w{6});/g)].map(([, name, value]) => ({
    name,
    value,
  }));
  const tokenColors = Object.entries(lightColors).flatMap(([token, value]) => {
    const name = token.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    const darkValue = Reflect.get(darkColors, token).toLowerCase();
    // The dark value of `brandDark` goes by `brand-light` in the stylesheet. Other tokens offer
    // two spellings, such as `ink-dark` and `ink-mode-dark`.
    const darkNames = name === 'brand-dark' ? ['brand-light'] : [`${name}-dark`, `${name}-mode-dark`];
    return [
      { name, value: value.toLowerCase() },
      ...darkNames.map((dark) => ({ name: dark, value: darkValue })),
    ];
  });
  // An empty list would pass the next check without comparing anything.
  expect(classColors).not.toEqual([]);
  // The check runs one way: each stylesheet colour must match a token's name and value, but a
  // spelling offered above may be absent from the stylesheet.
  expect(tokenColors).toEqual(expect.arrayContaining(classColors));
});
