/*
 * Reports how a reminder offer and a push registration went. Each event carries the device's local
 * date and goes through trackToday, mostly with a key made of the date and the outcome. Errors are
 * cut down to a short code before they are sent.
 */
import type { ReminderPromptSource } from '@wendle/common';
import { analytics } from '../analytics/analytics';
import { deviceLocalDate } from '../local-date';
import { trackToday } from '../track-today';
import type { NotificationPermission } from './notification-service';

/**
 * No spaces can pass, so a sentence from an error message is never taken for a code.
 */
const ERROR_CODE = /^[A-Za-z0-9_.:-]{1,64}$/;

/** How the offer of a reminder went. That it was shown counts once a day for each place. */
export function trackReminderPrompt(
  source: ReminderPromptSource,
  action: 'shown' | 'accepted' | 'declined',
  details: { permission?: NotificationPermission; declines?: number } = {},
): void {
  const localDate = deviceLocalDate();
  // Any other source is reported under today_tab, while source still names the exact place.
  const surface = source === 'settings' || source === 'reader_end' ? source : 'today_tab';
  trackToday(
    { event: 'reminder_prompt', localDate, surface, source, action, ...details },
    action === 'shown' ? `reminder_prompt:${localDate}:${source}:shown` : undefined,
  );
}

type PushOutcome =
  | { result: 'registered'; identity?: string }
  | { result: 'failed'; stage: 'token' | 'register'; error?: unknown };

export function trackPushRegistration(outcome: PushOutcome): void {
  const event = 'push_registration';
  const localDate = deviceLocalDate();
  // The key holds the stage, so a token failure and a register failure on one day count apart.
  if (outcome.result === 'failed') {
    const { result, stage, error } = outcome;
    trackToday(
      { event, localDate, result, stage, errorCode: pushErrorCode(error) },
      `${event}:${localDate}:${result}:${stage}`,
    );
    return;
  }
  const { result, identity } = outcome;
  trackToday({ event, localDate, result }, `${event}:${localDate}:${result}`, { mirror: false });
  if (identity) analytics.captureOnChange(event, identity, { result });
}

/** A short name of what went wrong, without any text of the error. */
export function pushErrorCode(error: unknown): string {
  if (typeof error !== 'object' || error === null) return 'unknown';
  const { code, name }: { code?: unknown; name?: unknown } = error;
  // The code goes before the name, and a number such as 404 becomes "404". A code that doesn't fit
  // the pattern falls through to the name.
  if (isErrorCode(code)) return code;
  if (Number.isFinite(code)) return String(code);
  return isErrorCode(name) ? name : 'unknown';
}

const isErrorCode = (value: unknown): value is string => typeof value === 'string' && ERROR_CODE.test(value);
