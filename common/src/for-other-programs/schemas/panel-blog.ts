/*
 * Reads the panel's requests about blog posts. A post is created from a slug and a title, then
 * saved as a whole: the fields common to its languages, the translations by locale, and the
 * locales to delete.
 */
import { z } from 'zod';
import { isCalendarDay } from '../../dates/calendar-day';
import {
  blogLocaleSchema,
  blogSlugSchema,
  blogStatusSchema,
  blogTranslationFieldsSchema,
} from '../../schemas/blog';
import { sortOrder } from '../../schemas/pieces';
import { requiredText, trimmedText } from '../../schemas/text';

/**
 * Pages count from 1 here, with 20 posts by default; the shared paginationSchema defaults to page
 * 0.
 */
export const panelBlogListSchema = z.object({
  page: z.int().min(1).default(1),
  limit: z.int().min(1).max(100).default(20),
  search: trimmedText(0, 100).optional(),
  status: blogStatusSchema.optional(),
  category: trimmedText(0, 80).optional(),
  sortBy: z.enum(['updatedAt', 'publishedAt', 'createdAt']).default('updatedAt'),
  sortOrder,
});

export const panelBlogIdSchema = z.object({ id: requiredText });

export const panelBlogCreateSchema = z.object({
  slug: blogSlugSchema,
  title: trimmedText(1, 180),
});

/**
 * The pattern settles the shape alone: 2026-02-30 fits it, so a second check asks whether the day
 * exists.
 */
const blogDateSchema = z
  .string()
  .regex(/^\d{4}-\d{2}-\d{2}$/, 'Use the YYYY-MM-DD format')
  .refine(isCalendarDay, 'Not a valid date');

/** A word that leads from its own page to the post. */
const blogRelatedWordSchema = trimmedText(1, 40);

export const panelBlogPostFieldsSchema = z.object({
  slug: blogSlugSchema,
  isPinned: z.boolean().default(false),
  coverImageUrl: trimmedText(0, 500).nullable(),
  categories: z.array(blogSlugSchema).max(6),
  relatedVocabulary: z.array(blogRelatedWordSchema).max(40),
  publishedAt: blogDateSchema.nullable(),
  updatedAt: blogDateSchema.nullable(),
});

/**
 * The body is taken as unknown, so its shape has to be established by the code that reads it.
 */
export const panelBlogTranslationInputSchema = blogTranslationFieldsSchema.extend({
  description: trimmedText(0, 320),
  locale: blogLocaleSchema,
  status: blogStatusSchema,
  body: z.unknown(),
});

/**
 * Missing lists of translations or deleted locales are read as empty.
 */
export const panelBlogSaveSchema = z.object({
  id: requiredText,
  /** When the post that the editor means to overwrite was last changed. */
  expectedUpdatedAt: z.int(),
  post: panelBlogPostFieldsSchema,
  translations: z.array(panelBlogTranslationInputSchema).max(8).default([]),
  deletedLocales: z.array(blogLocaleSchema).max(8).default([]),
});

export const panelBlogStatusSchema = z.object({ id: requiredText, status: blogStatusSchema });
