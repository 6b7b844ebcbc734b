export { Image, type ImageProps } from 'expo-image';

// A browser draws a torn picture where one can't load; Android leaves the place empty.
document.addEventListener(
  'error',
  ({ target }) => {
    if (target instanceof HTMLImageElement) target.style.visibility = 'hidden';
  },
  true,
);
