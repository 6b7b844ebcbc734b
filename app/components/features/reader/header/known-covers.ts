import { getResizedImageUrl } from '@/components/shared/picture/image-urls';

const READER_COVER_PREVIEW_WIDTH = 960;
const MAX_KNOWN_COVERS = 50;

/** By article slug, the one named last at the end. */
const covers = new Map<string, string>();

/** Lets the article open on the picture that its card has shown. */
export function rememberArticleCover(slug: string, coverImageUrl: string): void {
  covers.delete(slug);
  covers.set(slug, coverImageUrl);
  const [oldest] = covers.keys();
  if (covers.size > MAX_KNOWN_COVERS && oldest !== undefined) covers.delete(oldest);
}

export const knownArticleCover = (slug: string): string | null => covers.get(slug) ?? null;

/** The size that is fetched ahead, so that the picture comes from the cache. */
export const readerCoverPreviewUrl = (coverImageUrl: string): string =>
  getResizedImageUrl(coverImageUrl, READER_COVER_PREVIEW_WIDTH);
