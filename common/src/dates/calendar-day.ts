/** Whether a "YYYY-MM-DD" text names a day that exists: the shape alone lets 2026-02-30 pass. */
export function isCalendarDay(text: string): boolean {
  const midnight = new Date(`${text}T00:00:00.000Z`);
  return !Number.isNaN(midnight.getTime()) && midnight.toISOString().startsWith(text);
}
