import { expect, test } from 'vitest';
import { PUBLIC_R2_ORIGIN } from '@/lib/build-settings';
import { getImagePlaceholderUrl, getResizedImageSrcSet, getResizedImageUrl } from './image-urls';

const cover = `${PUBLIC_R2_ORIGIN}/covers/tea house.jpg?v=2`;
const variant = (width: number) =>
  `${PUBLIC_R2_ORIGIN}/cdn-cgi/image/width=${width},format=auto,fit=scale-down,quality=75/covers/tea house.jpg?v=2`;

test('a picture is asked for in the smallest width that covers its place', () => {
  const urls = [1, 480, 481, 960, 961, undefined].map((width) => getResizedImageUrl(cover, width));
  expect(urls).toEqual([variant(480), variant(480), variant(640), variant(960), cover, cover]);
  expect(getResizedImageSrcSet(cover)).toBe(
    `${variant(480)} 480w, ${variant(640)} 640w, ${variant(960)} 960w, ${cover} 1280w`,
  );
});

test.each([
  'https://elsewhere.example/covers/a.jpg',
  PUBLIC_R2_ORIGIN,
  `${PUBLIC_R2_ORIGIN}/`,
  `${PUBLIC_R2_ORIGIN}.example/covers/a.jpg`,
  variant(480),
])('%s stays as it is', (url) => {
  expect([getResizedImageUrl(url, 480), getImagePlaceholderUrl(url), getResizedImageSrcSet(url)]).toEqual([
    url,
    undefined,
    undefined,
  ]);
});
