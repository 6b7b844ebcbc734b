import { deviceLocalDate, deviceLocalTime, formatCalendarDate } from './local-date';

interface MomentAhead {
  /** To the nearest whole one; below 0 for what is past. */
  minutes: number;
  /** Midnights between now and then. */
  days: number;
  /** The hour and the minute, as in "07:05". */
  time: string;
  /** The short month and the day. */
  date: (localeTag: string) => string;
}

/** How far ahead a moment lies on the learner's own calendar and clock; null for what names no moment. */
export function momentAhead(value: Date | string | number | null | undefined, now: Date): MomentAhead | null {
  if (!value) return null;
  const moment = new Date(value);
  if (Number.isNaN(moment.getTime())) return null;
  const { hour, minute } = deviceLocalTime(moment);
  const day = deviceLocalDate(moment);
  return {
    minutes: Math.round((moment.getTime() - now.getTime()) / MINUTE_MS),
    days: Math.round((Date.parse(day) - Date.parse(deviceLocalDate(now))) / DAY_MS),
    time: [hour, minute].map((part) => String(part).padStart(2, '0')).join(':'),
    date: (localeTag) => formatCalendarDate(day, localeTag, day),
  };
}

const MINUTE_MS = 60_000;
const DAY_MS = 86_400_000;
