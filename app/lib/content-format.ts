/** Articles and posts come out on the publisher's calendar, wherever they are read. */
const CONTENT_TIME_ZONE = 'Asia/Shanghai';
const DATE_ONLY = /^\d{4}-\d{2}-\d{2}$/;

const dateFormats = new Map<string, Intl.DateTimeFormat>();

/** The day on which something was published; empty when it isn't known. */
export function formatContentDate(
  value: string | number | Date | null | undefined,
  localeTag: string,
): string {
  if (value === null || value === undefined || value === '') return '';
  const isDateOnly = typeof value === 'string' && DATE_ONLY.test(value);
  const moment = new Date(isDateOnly ? `${value}T12:00:00+08:00` : value);
  return Number.isNaN(moment.getTime()) ? '' : dateFormatFor(localeTag).format(moment);
}

export const formatCount = (count: number, localeTag: string): string =>
  (Number.isFinite(count) ? count : 0).toLocaleString(localeTag);

function dateFormatFor(localeTag: string): Intl.DateTimeFormat {
  const known = dateFormats.get(localeTag);
  if (known) return known;
  const format = new Intl.DateTimeFormat(localeTag, {
    day: 'numeric',
    month: 'short',
    year: 'numeric',
    timeZone: CONTENT_TIME_ZONE,
  });
  dateFormats.set(localeTag, format);
  return format;
}

/** Stands for a figure that couldn't be loaded, which isn't zero. */
export const UNKNOWN_FIGURE = '—';

export const formatFigure = (count: number | undefined, localeTag: string): string =>
  count === undefined ? UNKNOWN_FIGURE : formatCount(count, localeTag);
