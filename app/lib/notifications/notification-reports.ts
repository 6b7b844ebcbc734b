/*
 * Turns trouble with notifications into one-line error reports that share a single source label.
 * Each reporter builds its own summary, takes name, message and stack from the failure if there is
 * one, and hands them to one common sender.
 */
import { diagnosticError, failureParts } from '../diagnostics';
import { reportError } from '../error-reporting';
import { describeIosDisplay, type IosDisplaySettings, iosDisplayProblem } from './ios-display';
import type { ReminderScheduleResult } from './notification-service';

let displayReported = false;

/** Reminders that the system didn't take. */
export function reportReminderSchedule({ planned, missing, error }: ReminderScheduleResult): void {
  if (error === null && missing.length === 0) return;
  // Three planned reminders of which the system lacks one, without an error, give
  // "notifications.schedule planned=3 missing=1".
  const summary = `notifications.schedule planned=${planned} missing=${missing.length}`;
  if (error === null) {
    report('NotificationSchedule', summary);
    return;
  }
  const { name, message, stack } = failureParts(error);
  report(name, `${summary}: ${message}`, stack);
}

export function reportReminderFailure(failure: unknown): void {
  const { name, message, stack } = failureParts(failure);
  report(name, `notifications.reschedule: ${message}`, stack);
}

export function reportPushTokenFailure(failure: unknown): void {
  const { name, message, code, stack } = failureParts(failure);
  report(name, `notifications.token${code === undefined ? '' : ` code=${code}`}: ${message}`, stack);
}

/** Once in a run. */
export function reportDisplaySettings(settings: IosDisplaySettings | null): void {
  const problem = iosDisplayProblem(settings);
  // The flag is set only once a problem is found, so earlier calls with null or unproblematic
  // settings don't use up the single report.
  if (!settings || !problem || displayReported) return;
  displayReported = true;
  report('NotificationDisplay', `notifications.display ${problem}: ${describeIosDisplay(settings)}`);
}

const report = (name: string, message: string, stack?: string): void =>
  reportError(diagnosticError(name, message, stack), { source: 'app.notifications' });
