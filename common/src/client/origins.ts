import { PAGE_ORIGIN } from './page-origin';

declare const process: {
  readonly env: { readonly EXPO_PUBLIC_MEDIA_ORIGIN?: string; readonly EXPO_PUBLIC_SITE_ORIGIN?: string };
};

/** Where this build finds its server: a setting of the build, or where its page came from. */
export const SITE_ORIGIN = withoutSlash(
  process.env.EXPO_PUBLIC_SITE_ORIGIN || PAGE_ORIGIN || 'http://localhost:4777',
);

/** Where the product's pictures and voice samples lie. */
export const MEDIA_ORIGIN = withoutSlash(process.env.EXPO_PUBLIC_MEDIA_ORIGIN || SITE_ORIGIN);

function withoutSlash(origin: string): string {
  return origin.replace(/\/+$/, '');
}
