/*
 * Holds the rules for blog posts and for the requests that find them. Slugs come in two strengths:
 * a strict pattern for `blogSlugSchema` and for lists of slugs, and a mere length limit for
 * lookups by a single slug. Texts are trimmed before they are measured, so blanks alone fail
 * wherever one character is required.
 */
import { z } from 'zod';
import { BLOG_LOCALES, BLOG_STATUSES } from '../blog/blog-locales';
import { trimmedText } from './text';

/**
 * The pattern sees the trimmed text: ` first-kana ` is read as `first-kana`. Each hyphen needs a
 * letter or digit on both sides, so `a--b` and `a-` are refused.
 */
export const blogSlugSchema = trimmedText(1, 120, {
  tooShort: 'Slug is required',
  tooLong: 'Slug must be 120 characters or less',
}).regex(/^[a-z0-9]+(?:-[a-z0-9]+)*$/u, 'Slug must be lowercase letters and digits joined by hyphens');

export const blogLocaleSchema = z.enum(BLOG_LOCALES);

export const blogStatusSchema = z.enum(BLOG_STATUSES);

export const blogQuestionSchema = z.object({
  question: trimmedText(1, 320),
  answer: trimmedText(1, 1000),
});

export const blogTranslationFieldsSchema = z.object({
  title: trimmedText(1, 180),
  description: trimmedText(1, 320),
  seoTitle: trimmedText(0, 65).optional(),
  seoDescription: trimmedText(0, 160).optional(),
  questions: z.array(blogQuestionSchema).default([]),
});

/** For finding a post: looser than `blogSlugSchema`, which new slugs must meet. */
const blogLookupSlugSchema = trimmedText(1, 200);

/**
 * Only the locale is required; a missing `query` or `category` becomes the empty text, so later
 * code gets a string either way.
 */
export const blogListInputSchema = z.object({
  locale: blogLocaleSchema,
  page: z.int().min(1).default(1),
  query: trimmedText(0, 100).default(''),
  category: trimmedText(0, 80).default(''),
});

export const blogPageInputSchema = z.object({ locale: blogLocaleSchema, slug: blogLookupSlugSchema });

export const blogRecordReadInputSchema = z.object({ slug: blogLookupSlugSchema });

export const blogRelatedInputSchema = z.object({
  locale: blogLocaleSchema,
  vocabulary: trimmedText(1, 100),
});

export const blogForArticleInputSchema = z.object({ locale: blogLocaleSchema, slug: blogLookupSlugSchema });

export const blogBySlugsInputSchema = z.object({
  locale: blogLocaleSchema,
  slugs: z.array(blogSlugSchema).min(1).max(6),
});

export const blogSearchInputSchema = z.object({
  locale: blogLocaleSchema,
  query: trimmedText(0, 100),
  limit: z.int().min(1).max(100).optional(),
});

export const blogLocaleInputSchema = z.object({ locale: blogLocaleSchema });
