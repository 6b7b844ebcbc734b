import { expect, it } from 'vitest';
import { stackScreenLayoutFor } from './stack-screen-layout';

it.each([
  ['page', 390, 20, 350],
  ['page', 1024, 152, 720],
  ['wide', 1024, 20, 984],
  ['web', 1600, 160, 1280],
  ['web', 1000, 24, 952],
  ['page', 30, 20, 0],
] as const)('centres a %s column in %i points with gutters of %i', (width, container, gutter, content) => {
  expect(stackScreenLayoutFor(container, width)).toMatchObject({ gutter, contentWidth: content });
});
