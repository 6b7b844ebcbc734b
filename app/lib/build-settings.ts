import { SITE_ORIGIN } from '@wendle/common';

export { MEDIA_ORIGIN as PUBLIC_R2_ORIGIN, SITE_ORIGIN } from '@wendle/common';

export const ANALYTICS_ORIGIN = (process.env.EXPO_PUBLIC_ANALYTICS_ORIGIN || SITE_ORIGIN).replace(/\/+$/, '');

/** Without a key nothing is measured. */
export const ANALYTICS_KEY = process.env.EXPO_PUBLIC_ANALYTICS_KEY || null;

/** Further origins of our own that may see the session's token, separated by blanks. */
export const OWN_MEDIA_ORIGINS = (process.env.EXPO_PUBLIC_OWN_MEDIA_ORIGINS ?? '').split(' ').filter(Boolean);
