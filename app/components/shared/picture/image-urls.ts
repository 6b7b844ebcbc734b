import { PUBLIC_R2_ORIGIN } from '@/lib/build-settings';

/** The widths in which pictures are asked for, in pixels, smallest first. */
export const IMAGE_VARIANT_WIDTHS = [480, 640, 960];

/** Nominal widths of full-size covers. */
export const ARTICLE_COVER_WIDTH = 1280;
export const BLOG_COVER_WIDTH = 1920;

const TRANSFORM_PATH = 'cdn-cgi/';
const RESIZE_OPTIONS = 'format=auto,fit=scale-down,quality=75';
const PLACEHOLDER_OPTIONS = 'width=32,blur=2,format=auto,fit=scale-down,quality=50';

/** The smallest variant that covers the width, or the picture itself where none does. */
export function getResizedImageUrl(url: string, width: number | undefined): string {
  const objectPath = objectPathOf(url);
  const variant = IMAGE_VARIANT_WIDTHS.find((variantWidth) => width !== undefined && variantWidth >= width);
  if (!objectPath || !variant) return url;
  return transformedUrl(`width=${variant},${RESIZE_OPTIONS}`, objectPath);
}

export function getResizedImageSrcSet(url: string, fullWidth = ARTICLE_COVER_WIDTH): string | undefined {
  if (!objectPathOf(url)) return undefined;
  const variants = IMAGE_VARIANT_WIDTHS.map((width) => `${getResizedImageUrl(url, width)} ${width}w`);
  return [...variants, `${url} ${fullWidth}w`].join(', ');
}

/** A tiny blurred version that shows while the picture loads. */
export function getImagePlaceholderUrl(url: string): string | undefined {
  const objectPath = objectPathOf(url);
  return objectPath && transformedUrl(PLACEHOLDER_OPTIONS, objectPath);
}

/** Only pictures of our own origin that aren't transformed yet have a path there. */
function objectPathOf(url: string): string | undefined {
  const prefix = `${PUBLIC_R2_ORIGIN}/`;
  if (!url.startsWith(prefix)) return undefined;
  const objectPath = url.slice(prefix.length);
  return objectPath === '' || objectPath.startsWith(TRANSFORM_PATH) ? undefined : objectPath;
}

function transformedUrl(options: string, objectPath: string): string {
  return `${PUBLIC_R2_ORIGIN}/${TRANSFORM_PATH}image/${options}/${objectPath}`;
}
