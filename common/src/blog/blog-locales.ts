/*
 * Ties the blog's locales to the primary languages and names the two states of a post.
 */
import { isPrimaryLanguageCode, PRIMARY_LANGUAGE_CODES, type PrimaryLanguageCode } from '../languages';

export const BLOG_LOCALES = PRIMARY_LANGUAGE_CODES;

export type BlogLocale = PrimaryLanguageCode;

/** Every post has a text in it. */
export const BLOG_SOURCE_LOCALE = 'en' satisfies BlogLocale;

export const BLOG_STATUSES = ['draft', 'published'] as const;

export type BlogStatus = (typeof BLOG_STATUSES)[number];

export const isBlogLocale = (code: unknown): code is BlogLocale => isPrimaryLanguageCode(code);

/**
 * A missing or unknown code gives 'en', so callers can pass on a raw value.
 */
export const resolveBlogLocale = (code: string | null | undefined): BlogLocale =>
  isBlogLocale(code) ? code : BLOG_SOURCE_LOCALE;
