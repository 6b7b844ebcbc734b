import type { NotificationPermission } from '@/lib/notifications/notification-service';
import type { NotificationState } from './notification-state';

/** After so many refusals the reminder is never offered again. */
export const REMINDER_PROMPT_MAX_DECLINES = 2;
export const REMINDER_PROMPT_COOLDOWN_MS = 7 * 24 * 60 * 60_000;

/** Whether a reminder may be offered. The permission is null until it has been read. */
export function reminderPromptAllowed(
  { prompt, promptDeclines, promptDeclinedAt }: NotificationState,
  permission: NotificationPermission | null,
  now: number,
): boolean {
  if (permission !== 'undetermined' || prompt === 'accepted') return false;
  if (prompt === 'unasked') return true;
  if (promptDeclines >= REMINDER_PROMPT_MAX_DECLINES) return false;
  return promptDeclinedAt === null || now - promptDeclinedAt >= REMINDER_PROMPT_COOLDOWN_MS;
}
