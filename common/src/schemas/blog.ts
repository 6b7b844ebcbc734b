import { z } from 'zod';
import { BLOG_LOCALES } from '../blog/blog-locales';

export const blogLocaleSchema = z.enum(BLOG_LOCALES);

const blogLookupSlugSchema = z.string().trim().min(1).max(200);

export const blogListInputSchema = z.object({
  locale: blogLocaleSchema,
  page: z.int().min(1).default(1),
  query: z.string().trim().max(100).default(''),
  category: z.string().trim().max(80).default(''),
});

export const blogPageInputSchema = z.object({ locale: blogLocaleSchema, slug: blogLookupSlugSchema });

export const blogRecordReadInputSchema = z.object({ slug: blogLookupSlugSchema });

export const blogRelatedInputSchema = z.object({
  locale: blogLocaleSchema,
  vocabulary: z.string().trim().min(1).max(100),
});
