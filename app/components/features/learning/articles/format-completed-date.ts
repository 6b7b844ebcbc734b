import type { Messages } from '@/i18n';
import { formatCalendarDate } from '@/lib/local-date';

/** The day as the server wrote it is the learner's own: no time zone moves it. */
export function formatCompletedDate(
  value: string | null | undefined,
  localeTag: string,
  texts: Pick<Messages['learningHistory'], 'completed' | 'completedOn'>,
  today?: string,
): string {
  const [day] = /^\d{4}-\d{2}-\d{2}/.exec(value ?? '') ?? [];
  return day ? texts.completedOn(formatCalendarDate(day, localeTag, today)) : texts.completed;
}
