import { getWebLocalePathPrefix, WEB_LANGUAGE_CODES } from '../../web-languages';

/** What the share image of an article depends on. */
export type ArticleShareImageIdentity = {
  readonly slug: string;
  readonly coverImageUrl?: string | null;
  /** The interface language of the image; the English one has none. */
  readonly locale?: string | null;
};

export const ARTICLE_SHARE_IMAGE_PREFIX = 'share-images/articles';
/** A new version gives every image a new name, so that no old drawing is served under it. */
export const ARTICLE_SHARE_IMAGE_VERSION = 'v3';
export const ARTICLE_SHARE_IMAGE_LOCALES = WEB_LANGUAGE_CODES;
export const VOCABULARY_SHARE_IMAGE_PREFIX = 'share-images/vocabulary';
export const VOCABULARY_SHARE_IMAGE_VERSION = 'v1';

export function normalizeArticleShareImageIdentity({
  coverImageUrl,
  slug,
  locale,
}: ArticleShareImageIdentity): ArticleShareImageIdentity {
  return { coverImageUrl, slug, ...(locale && locale !== 'en' ? { locale } : {}) };
}

export function getArticleShareImageKey(identity: ArticleShareImageIdentity): string {
  const { slug, coverImageUrl, locale } = normalizeArticleShareImageIdentity(identity);
  const hash = hashFields(
    ARTICLE_SHARE_IMAGE_VERSION,
    slug,
    coverImageUrl ?? '',
    ...(locale ? [locale] : []),
  );
  const name = locale ? `${locale.toLowerCase()}-${hash}` : hash;
  return `${ARTICLE_SHARE_IMAGE_PREFIX}/${slug}/${name}.png`;
}

/** The keys of the article's images in every language. */
export function getArticleShareImageKeys(identity: ArticleShareImageIdentity): string[] {
  return ARTICLE_SHARE_IMAGE_LOCALES.map((locale) => getArticleShareImageKey({ ...identity, locale }));
}

export function getArticleShareImagePath(identity: ArticleShareImageIdentity): string {
  return `/${encodeShareImageKey(getArticleShareImageKey(identity))}`;
}

/** The payload is all that the image shows: another payload gets another key. */
export function getVocabularyShareImageKey(text: string, payload: unknown): string {
  const hash = hashFields(VOCABULARY_SHARE_IMAGE_VERSION, text, JSON.stringify(payload));
  return `${VOCABULARY_SHARE_IMAGE_PREFIX}/${text}/${hash}.png`;
}

export function getVocabularyShareImagePath(text: string, locale = 'en'): string {
  const prefix = getWebLocalePathPrefix(locale);
  const image = `/share/vocabulary/${encodeURIComponent(text)}.png?v=${VOCABULARY_SHARE_IMAGE_VERSION}`;
  return prefix ? `/${prefix}${image}` : image;
}

export function encodeShareImageKey(key: string): string {
  return key.split('/').map(encodeURIComponent).join('/');
}

/** FNV-1a over whole UTF-16 units. Stored images are found by it, so it must never change. */
export function stableShareImageHash(text: string): string {
  let hash = 0x811c9dc5;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 0x01000193);
  }
  return (hash >>> 0).toString(36);
}

const hashFields = (...fields: string[]) => stableShareImageHash(fields.join('\u001f'));
