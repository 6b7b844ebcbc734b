/**
 * Where this build finds its server. The browser build is served by it; an installed app is told
 * through the environment of its build.
 */
const pageOrigin = typeof location === 'undefined' ? undefined : location?.origin;

export const SITE_ORIGIN = withoutSlash(
  process.env.EXPO_PUBLIC_SITE_ORIGIN || pageOrigin || 'http://localhost:4777',
);

/** Where the product's pictures and voice samples lie. */
export const PUBLIC_R2_ORIGIN = withoutSlash(process.env.EXPO_PUBLIC_MEDIA_ORIGIN || SITE_ORIGIN);

export const ANALYTICS_ORIGIN = withoutSlash(process.env.EXPO_PUBLIC_ANALYTICS_ORIGIN || SITE_ORIGIN);

/** Without a key nothing is measured. */
export const ANALYTICS_KEY = process.env.EXPO_PUBLIC_ANALYTICS_KEY || null;

/** Further origins of our own that may see the session's token, separated by blanks. */
export const OWN_MEDIA_ORIGINS = (process.env.EXPO_PUBLIC_OWN_MEDIA_ORIGINS ?? '').split(' ').filter(Boolean);

function withoutSlash(origin: string): string {
  return origin.replace(/\/$/, '');
}
