/*
 * Reads the panel's requests about users, from the paged list to creating, editing, banning and
 * deleting. The form schema covers creating and editing in one shape, while the two requests have
 * a schema each.
 */
import { z } from 'zod';
import { paginationSchema } from '../../schemas/fields';
import { coercedDate, sortOrder } from '../../schemas/pieces';
import { requiredText, text } from '../../schemas/text';

const role = z.enum(['ADMIN', 'USER']);
/**
 * Used by the create request and by the form, so both refuse a short password in the same words.
 */
const passwordTooShort = 'Password must be at least 8 characters';

export const userListSchema = paginationSchema.extend({
  search: z.string().optional(),
  role: role.optional(),
  status: z.enum(['normal', 'ban']).optional(),
  activity: z.enum(['active', 'inactive']).optional(),
  dateFrom: coercedDate.optional(),
  dateTo: coercedDate.optional(),
  sortOrder,
});

export const userListForFilterSchema = z.object({
  search: z.string().optional(),
  limit: z.number().min(1).max(50).default(20),
});

export const userIdSchema = z.object({ id: z.string() });

export const userLearningStatsSchema = z.object({ id: z.string(), localDate: z.string().optional() });

/**
 * Infinity leaves the password without an upper limit.
 */
export const userCreateSchema = z.object({
  name: z.string().min(1, 'Name is required'),
  email: z.email('Invalid email'),
  role: role.default('USER'),
  image: z.url().nullish(),
  password: text(8, Infinity, { tooShort: passwordTooShort }),
});

/**
 * Fields may be left out, but an empty password is too short here. A form that was left blank in
 * edit mode therefore has to omit the password instead of sending an empty string.
 */
export const userUpdateSchema = z.object({
  id: z.string(),
  name: requiredText.optional(),
  email: z.email().optional(),
  role: role.optional(),
  image: z.url().nullish(),
  password: text(8, Infinity).optional(),
});

/** The panel's form for both jobs: an empty password keeps the one that an edited user has. */
export const userFormSchema = z
  .object({
    name: z.string().min(1, 'Name is required'),
    email: z.email('Invalid email'),
    role,
    image: z.url().nullable(),
    password: z.string(),
    mode: z.enum(['create', 'edit']),
  })
  .refine(({ mode, password }) => password.length >= 8 || (mode === 'edit' && password === ''), {
    path: ['password'],
    error: passwordTooShort,
  });

export const userBanSchema = z.object({
  id: z.string(),
  reason: z.string().min(1, 'Ban reason is required'),
  expiresAt: coercedDate.optional(),
});

export const userBatchDeleteSchema = z.object({
  ids: z.array(z.string()).min(1, 'At least one user ID is required'),
});
