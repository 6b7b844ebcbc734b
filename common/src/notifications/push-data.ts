/*
 * Turns the unknown data of a notification into a typed target to open, or null. The outer shape
 * is checked first, then the target by its type, with length limits on text. Results are built
 * anew from the checked fields, so extra ones do not get through.
 */
import { isRecord } from '../is-record';

/** Reminders that the device plans by itself. */
export const LOCAL_REMINDER_KINDS = ['daily_reminder', 'streak_reminder'] as const;
export type LocalReminderKind = (typeof LOCAL_REMINDER_KINDS)[number];

export type PushTarget =
  | { type: 'today' }
  | { type: 'review' }
  | { type: 'progress' }
  | { type: 'article'; slug: string }
  | { type: 'word'; text: string };

/** What a notification carries, and what a tap on it opens. */
export interface PushNotificationData {
  kind: string;
  target: PushTarget;
  deliveryId?: string;
}

const DELIVERY_ID_LIMIT = 64;
const SLUG_LIMIT = 200;
const WORD_LIMIT = 64;

/** Null for anything that leads nowhere: the data comes from outside. */
export function parsePushNotificationData(value: unknown): PushNotificationData | null {
  if (!isRecord(value) || typeof value.kind !== 'string' || !isRecord(value.target)) return null;
  const target = parseTarget(value.target);
  if (!target) return null;
  // Any string passes as `kind`, not just a local reminder's.
  const { kind, deliveryId } = value;
  // A bad delivery id is dropped alone; the tap still has its target.
  return isText(deliveryId, DELIVERY_ID_LIMIT) ? { kind, target, deliveryId } : { kind, target };
}

function parseTarget({ type, slug, text }: Record<string, unknown>): PushTarget | null {
  switch (type) {
    case 'today':
    case 'review':
    case 'progress':
      return { type };
    case 'article':
      return isText(slug, SLUG_LIMIT) ? { type, slug } : null;
    case 'word':
      return isText(text, WORD_LIMIT) ? { type, text } : null;
    default:
      return null;
  }
}

/**
 * Lengths count UTF-16 units, both ends included, and blanks are not trimmed.
 */
const isText = (value: unknown, limit: number): value is string =>
  typeof value === 'string' && value.length >= 1 && value.length <= limit;
