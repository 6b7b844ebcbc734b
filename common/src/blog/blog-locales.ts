import { PRIMARY_LANGUAGE_CODES } from '../languages';

export const BLOG_LOCALES = PRIMARY_LANGUAGE_CODES;

export type BlogLocale = (typeof BLOG_LOCALES)[number];

export const BLOG_STATUSES = ['draft', 'published'] as const;

export type BlogStatus = (typeof BLOG_STATUSES)[number];
