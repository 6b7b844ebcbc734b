import { deviceLocalDate, deviceLocalTime, formatCalendarDate } from './local-date';

/** The review and the word book each have their own wording. */
interface NextReviewTexts {
  soon: string;
  minutes: (minutes: number) => string;
  /** The time is the hour and the minute, as in "07:05". */
  today: (time: string) => string;
  tomorrow: (time: string) => string;
  /** Without it, the day after tomorrow is told by its date. */
  dayAfter?: (time: string) => string;
}

/** When words fall due again, by the learner's own clock and calendar; null for what names no moment. */
export function formatNextReview(
  nextReviewAt: Date | string | number | null | undefined,
  texts: NextReviewTexts,
  localeTag: string,
  now = new Date(),
): string | null {
  const moment = new Date(nextReviewAt || Number.NaN);
  if (Number.isNaN(moment.getTime())) return null;
  const minutes = Math.round((moment.getTime() - now.getTime()) / MINUTE_MS);
  if (minutes <= 1) return texts.soon;
  if (minutes < 60) return texts.minutes(minutes);
  const { hour, minute } = deviceLocalTime(moment);
  const day = deviceLocalDate(moment);
  const days = Math.round((Date.parse(day) - Date.parse(deviceLocalDate(now))) / DAY_MS);
  const wording = [texts.today, texts.tomorrow, texts.dayAfter][days];
  const time = [hour, minute].map((part) => String(part).padStart(2, '0')).join(':');
  return wording ? wording(time) : formatCalendarDate(day, localeTag, day);
}

const MINUTE_MS = 60_000;
const DAY_MS = 86_400_000;
