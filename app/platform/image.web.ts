import { type ImageProps, Image as PackageImage } from 'expo-image';
import { createElement } from 'react';
import { isMotionReduced } from './reduced-motion';

export type { ImageProps };

const FADE_MS = 120;

/** The package's own fade loses count when a page is drawn again while a picture loads, and hides it for good. */
export const Image = (props: ImageProps) => createElement(PackageImage, { ...props, transition: null });

Image.prefetch = PackageImage.prefetch;

document.addEventListener(
  'load',
  ({ target }) => {
    if (!(target instanceof HTMLImageElement) || isMotionReduced()) return;
    // With a preview below it, a picture stands at once.
    const isAlone = target.closest('[data-expoimage]')?.querySelectorAll('img').length === 1;
    if (isAlone) target.animate({ opacity: [0, 1] }, FADE_MS);
  },
  true,
);

// A browser draws a torn picture where one can't load; Android leaves the place empty.
document.addEventListener(
  'error',
  ({ target }) => {
    if (target instanceof HTMLImageElement) target.style.visibility = 'hidden';
  },
  true,
);
