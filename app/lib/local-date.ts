import { DATES_FOLLOW_DEVICE, getTimeZone } from '@/platform/localization';

/** What the device's calendar and clock show at a moment. */
export interface LocalTime {
  year: number;
  month: number;
  day: number;
  hour: number;
  minute: number;
}

/** Read through a formatter where a `Date` would tell the time of the place that the traveller has left. */
export function deviceLocalTime(moment: Date = new Date()): LocalTime {
  const parts = DATES_FOLLOW_DEVICE ? null : formatterFor(deviceTimeZone())?.formatToParts(moment);
  if (!parts) return engineLocalTime(moment);
  const read = (type: Intl.DateTimeFormatPartTypes) =>
    Number(parts.find((part) => part.type === type)?.value ?? 0);
  return {
    year: read('year'),
    month: read('month'),
    day: read('day'),
    hour: read('hour'),
    minute: read('minute'),
  };
}

/** The device's calendar day of a moment, as "YYYY-MM-DD". Such texts compare in calendar order. */
export function deviceLocalDate(moment?: Date): string {
  const { year, month, day } = deviceLocalTime(moment);
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return `${year}-${twoDigits(month)}-${twoDigits(day)}`;
}

export function deviceTimeZone(): string | undefined {
  try {
    return getTimeZone() ?? undefined;
  } catch {
    return undefined;
  }
}

/** Null when the value names no moment. */
export function localDateOf(value: Date | string | number): string | null {
  const moment = new Date(value);
  return Number.isNaN(moment.getTime()) ? null : deviceLocalDate(moment);
}

/** By the calendar: a day that the clocks change counts as one. */
export function addDays(localDate: string, days: number): string {
  return new Date(calendarDate(localDate).getTime() + days * DAY_MS).toISOString().slice(0, 10);
}

export const dayBefore = (localDate: string): string => addDays(localDate, -1);

/** Counted from the first of January 1970. */
export const dayNumber = (localDate: string): number => Date.parse(localDate) / DAY_MS;

/** When the device's clock shows a time ("HH:MM") on a day. One that the clocks skip comes as much later. */
export function momentAt(localDate: string, time: string): Date {
  const wanted = Date.parse(`${localDate}T${time}:00Z`);
  const early = wanted - clockOffset(wanted);
  const exact = wanted - clockOffset(early);
  return new Date(exact + clockOffset(exact) === wanted ? exact : Math.max(early, exact));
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

/** How far the device's clock is ahead of UTC at a moment, in ms. */
function clockOffset(moment: number): number {
  const { year, month, day, hour, minute } = deviceLocalTime(new Date(moment));
  return Date.UTC(year, month - 1, day, hour, minute) - moment;
}

const DAY_MS = 86_400_000;

/** Making one takes far longer than using it, and every screen asks for the day. */
let formatter: { zone: string; format: Intl.DateTimeFormat | null } | null = null;

function formatterFor(zone: string | undefined): Intl.DateTimeFormat | null {
  if (zone === undefined) return null;
  if (formatter?.zone !== zone) formatter = { zone, format: createFormatter(zone) };
  return formatter.format;
}

function createFormatter(timeZone: string): Intl.DateTimeFormat | null {
  const digits = 'numeric';
  try {
    return new Intl.DateTimeFormat('en-US', {
      year: digits,
      month: digits,
      day: digits,
      hour: digits,
      minute: digits,
      hourCycle: 'h23',
      timeZone,
    });
  } catch {
    return null;
  }
}

const engineLocalTime = (moment: Date): LocalTime => ({
  year: moment.getFullYear(),
  month: moment.getMonth() + 1,
  day: moment.getDate(),
  hour: moment.getHours(),
  minute: moment.getMinutes(),
});

/** Noon in UTC and formatting in UTC keep the written day on every device. */
const calendarDate = (localDate: string) => new Date(`${localDate}T12:00:00Z`);
