import { ORPCError } from '@orpc/server';
import { isCalendarDay } from '@wendle/common';

/** The learner's own day as a call reports it. It may be tomorrow's here, but it must exist. */
export function checkLocalDay(day: string): string {
  if (!isCalendarDay(day)) throw new ORPCError('BAD_REQUEST', { message: 'Invalid local date' });
  return day;
}

/** A device whose clock is wrong may believe itself in 1970 or in 2035. */
export const isPossibleDay = (day: string): boolean => day >= FIRST_DAY && day <= addDays(serverDay(), 1);

const FIRST_DAY = '2025-01-01';

export function addDays(day: string, count: number): string {
  const date = new Date(`${day}T00:00:00Z`);
  date.setUTCDate(date.getUTCDate() + count);
  return date.toISOString().slice(0, 10);
}

/** The first day of a day's week. */
export function mondayOf(day: string): string {
  const weekday = new Date(`${day}T00:00:00Z`).getUTCDay();
  return addDays(day, -((weekday + 6) % 7));
}

/** For what is the same for everybody on a day. */
export function serverDay(): string {
  return new Date().toISOString().slice(0, 10);
}
