import { expect, it } from 'vitest';
import { fitArticleTabs, REGULAR_TAB_FIT } from './fit-article-tabs';

const measured = {
  available: 300,
  labels: [70, 75, 45],
  shortLabels: [45, 75, 45],
  trailing: 130,
  compactTrailing: 90,
  textScale: 1,
  widthFactor: 1,
};

it.each([
  ['all in full', { available: 370 }, REGULAR_TAB_FIT],
  ['tighter tabs', { available: 369 }, { fontSize: 19, gap: 12, compact: false, short: false }],
  ['one pill', { available: 314 }, { fontSize: 19, gap: 12, compact: true, short: false }],
  ['smaller labels', {}, { fontSize: 17.5, gap: 12, compact: true, short: false }],
  ['labels that shrink less than asked', { widthFactor: 1.04 }, { fontSize: 16.5, short: false }],
  [
    'short labels in large type',
    { available: 240, textScale: 1.2 },
    { fontSize: 13, compact: true, short: true, fits: true },
  ],
  ['no room at all', { available: 180 }, { fontSize: 15, gap: 12, compact: true, short: true, fits: false }],
])('finds room with %s', (_name, change, layout) => {
  expect(fitArticleTabs({ ...measured, ...change })).toMatchObject(layout);
});
