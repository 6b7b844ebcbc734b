/*
 * Supplies the basic fields from which other schemas are built: account data, slugs, addresses,
 * ids, images and paging. Most carry their own messages, meant to be shown in place of Zod's.
 */
import { z } from 'zod';
import { text } from './text';

export const emailSchema = z.email('Please enter a valid email address');

/**
 * There is no upper length. Each pattern adds its own message, so a password that breaks several
 * rules gets all of them in one answer.
 */
export const passwordSchema = text(8, Infinity, {
  tooShort: 'Password must be at least 8 characters',
})
  .regex(/[a-z]/, 'Password must contain at least one lowercase letter')
  .regex(/[A-Z]/, 'Password must contain at least one uppercase letter')
  .regex(/[0-9]/, 'Password must contain at least one number');

/** For an existing password, which may be older than the rules of `passwordSchema`. */
export const simplePasswordSchema = z.string().min(1, 'Password is required');

export const nameSchema = text(1, 100, { tooShort: 'Name is required' });

export const searchSchema = text(0, 200).optional();

export const slugSchema = text(1, 255, {
  tooShort: 'Slug is required',
  tooLong: 'Slug must be 255 characters or less',
}).regex(/^[a-z0-9]+(?:[_-][a-z0-9]+)*$/, 'Slug must be lowercase alphanumeric with hyphens or underscores');

export const urlSchema = z.url('Please enter a valid URL');

/**
 * The empty text counts as no address and stays `''`; a missing value is still refused. Trimming
 * comes first, so blanks alone also pass as empty.
 */
export const optionalUrlSchema = z
  .string()
  .trim()
  .refine((address) => address === '' || urlSchema.safeParse(address).success, 'Please enter a valid URL');

/**
 * `guid` checks only the grouping of hex digits, not the version and variant digits that `uuid`
 * would.
 */
export const uuidSchema = z.guid('Invalid ID format');

/**
 * The limit is 5,000,000 bytes, so a file of 5 MiB (5,242,880 bytes) is refused.
 */
export const imageSchema = z
  .file()
  .max(5_000_000, 'Image size must be less than 5MB')
  .mime(['image/jpeg', 'image/png', 'image/webp']);

/** Pages count from 0. */
export const paginationSchema = z.object({
  page: z.int().min(0).default(0),
  limit: z.int().min(1).max(100).default(10),
});

export const cursorPaginationSchema = z.object({
  cursor: z.string().nullish(),
  limit: z.int().min(1).max(100).default(10),
});
