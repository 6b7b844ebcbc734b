/*
 * Reads requests to list, export and delete events and to show them over time. The list schema
 * holds the filters; timeline and export are derived from it, so a filter added there reaches
 * both.
 */
import { z } from 'zod';
import { paginationSchema } from '../../schemas/fields';
import { coercedDate, sortOrder } from '../../schemas/pieces';
import { trimmedText } from '../../schemas/text';
import { ACTIVITY_EVENT_SOURCES, ACTIVITY_EVENT_TYPES, EVENT_LOG_SEVERITIES } from '../activity/activity-log';

export const eventLogListSchema = paginationSchema.extend({
  search: trimmedText(0, 200).optional(),
  eventType: z.enum(ACTIVITY_EVENT_TYPES).optional(),
  source: z.enum(ACTIVITY_EVENT_SOURCES).optional(),
  severity: z.enum(EVENT_LOG_SEVERITIES).optional(),
  /** Who caused the event. */
  identity: z.enum(['authenticated', 'anonymous', 'unresolved', 'system']).optional(),
  ip: trimmedText(0, 100).optional(),
  userAgent: trimmedText(0, 200).optional(),
  dateFrom: coercedDate.optional(),
  dateTo: coercedDate.optional(),
  rangeFrom: coercedDate.optional(),
  rangeTo: coercedDate.optional(),
  sortBy: z.enum(['createdAt', 'eventType', 'source']).default('createdAt'),
  sortOrder,
});

/**
 * Zod strips keys that an object schema does not name, so a page or severity sent here is dropped
 * without an error.
 */
export const eventLogTimelineSchema = eventLogListSchema
  .omit({ page: true, limit: true, severity: true, sortBy: true, sortOrder: true })
  .extend({ exactDateTo: z.boolean().default(false) });

/**
 * Replaces the limit of a page with one of up to 1000, which is also the default.
 */
export const eventLogExportSchema = eventLogListSchema
  .omit({ page: true })
  .extend({ limit: z.int().min(1).max(1000).default(1000) });

const eventId = z.string().trim().min(1);

export const eventLogIdSchema = z.object({ id: eventId });

export const eventLogBatchDeleteSchema = z.object({ ids: z.array(eventId).min(1).max(100) });

/**
 * At least one day is required, so 0 is refused. A missing list of types or sources is read as
 * empty.
 */
export const eventLogCleanupSchema = z.object({
  olderThanDays: z.int().min(1).max(3650),
  eventTypes: z.array(z.enum(ACTIVITY_EVENT_TYPES)).max(ACTIVITY_EVENT_TYPES.length).default([]),
  sources: z.array(z.enum(ACTIVITY_EVENT_SOURCES)).max(ACTIVITY_EVENT_SOURCES.length).default([]),
});
