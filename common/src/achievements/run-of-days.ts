/** Dates are "YYYY-MM-DD" texts, which sort by the calendar. */
export interface StreakHistory {
  /** The longest run of days. */
  best: number;
  /** The day on which a run first came to each of the wanted lengths. */
  reachedOn: Map<number, string>;
}

/** A lost date is no gap, and no day of a run either. */
export function streakHistory(
  dates: readonly string[],
  lengths: readonly number[],
  lostDates: readonly string[] = [],
): StreakHistory {
  const reachedOn = new Map<number, string>();
  const counted = new Set(dates);
  let best = 0;
  let run = 0;
  let previous: string | undefined;
  for (const date of [...new Set([...dates, ...lostDates])].sort()) {
    if (previous !== undefined && date !== nextDate(previous)) run = 0;
    previous = date;
    if (!counted.has(date)) continue;
    run++;
    best = Math.max(best, run);
    // A run grows day by day, so it passes through every length on its way.
    if (lengths.includes(run) && !reachedOn.has(run)) reachedOn.set(run, date);
  }
  return { best, reachedOn };
}

export function nextDate(date: string): string {
  const [year = 0, month = 1, day = 1] = date.split('-').map(Number);
  return new Date(Date.UTC(year, month - 1, day + 1)).toISOString().slice(0, 10);
}

/** The n-th earliest, counted from 1. An empty date is one that nobody knows. */
export function nthDate(dates: readonly string[], n: number): string | undefined {
  if (n < 1) return undefined;
  return dates.filter(Boolean).sort()[n - 1];
}
