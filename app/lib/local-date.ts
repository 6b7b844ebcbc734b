/** The device's calendar day of a moment, as "YYYY-MM-DD". Such texts compare in calendar order. */
export function deviceLocalDate(moment: Date = new Date()): string {
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${moment.getFullYear()}-${twoDigits(moment.getMonth() + 1)}-${twoDigits(moment.getDate())}`;
}

export function deviceTimeZone(): string | undefined {
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || undefined;
  } catch {
    return undefined;
  }
}

/** Null when the value names no moment. */
export function localDateOf(value: Date | string | number): string | null {
  const moment = new Date(value);
  return Number.isNaN(moment.getTime()) ? null : deviceLocalDate(moment);
}

export function dayBefore(localDate: string): string {
  return new Date(calendarDate(localDate).getTime() - DAY_MS).toISOString().slice(0, 10);
}

export function formatWeekday(
  localDate: string,
  localeTag: string,
  style: 'narrow' | 'long' = 'narrow',
): string {
  try {
    return new Intl.DateTimeFormat(localeTag, { weekday: style, timeZone: 'UTC' }).format(
      calendarDate(localDate),
    );
  } catch {
    return localDate.slice(5);
  }
}

/** Short month and day, with the year only when it is not the reference's. */
export function formatCalendarDate(
  localDate: string,
  localeTag: string,
  reference = deviceLocalDate(),
): string {
  try {
    return new Intl.DateTimeFormat(localeTag, {
      month: 'short',
      day: 'numeric',
      year: localDate.slice(0, 4) === reference.slice(0, 4) ? undefined : 'numeric',
      timeZone: 'UTC',
    }).format(calendarDate(localDate));
  } catch {
    return localDate;
  }
}

const DAY_MS = 86_400_000;

/** Noon in UTC and formatting in UTC keep the written day on every device. */
const calendarDate = (localDate: string) => new Date(`${localDate}T12:00:00Z`);
