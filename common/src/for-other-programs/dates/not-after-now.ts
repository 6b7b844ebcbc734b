/** The time itself, or now when it lies ahead. */
export const notAfterNow = (time: Date, now: Date = new Date()): Date =>
  time.getTime() > now.getTime() ? new Date(now.getTime()) : time;

/**
 * The day itself, or today when it lies ahead, by the calendar of UTC. A learner's own day can be ahead of
 * it and must not pass through here.
 */
export function dayNotAfterToday<Day extends string | undefined>(
  day: Day,
  now: Date = new Date(),
): Day | string {
  const today = now.toISOString().slice(0, 10);
  return day && day > today ? today : day;
}
