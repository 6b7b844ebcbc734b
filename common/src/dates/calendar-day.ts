/** Whether a "YYYY-MM-DD" text names a day that exists: the shape alone lets 2026-02-30 pass. */
export function isCalendarDay(text: string): boolean {
  const midnight = `${text}T00:00:00.000Z`;
  const day = new Date(midnight);
  return !Number.isNaN(day.getTime()) && day.toISOString() === midnight;
}
