/*
 * Validates search requests; the overview and the single section share one query rule.
 */
import { z } from 'zod';
import { SEARCH_RESULT_TYPES } from '../search/result-types';
import { explanationLanguage, fallbackPage } from './pieces';
import { trimmedText } from './text';

/**
 * Blank input trims to an empty query and still passes.
 */
const query = trimmedText(0, 100);

export const searchOverviewSchema = z.object({
  q: query,
  limit: z.int().min(1).max(12).default(6),
  language: explanationLanguage.optional(),
});

export const searchSectionSchema = z.object({
  q: query,
  type: z.enum(SEARCH_RESULT_TYPES),
  page: fallbackPage,
  limit: z.int().min(1).max(40).default(20),
  language: explanationLanguage.optional(),
});

/**
 * "/" alone fails: a lowercase letter or digit must follow the slash.
 */
export const seoPagePathSchema = z.object({
  canonicalPath: z.string().regex(/^\/[a-z0-9][a-z0-9\-/]*$/),
});
