import { getLocaleTag, getMessages } from '@/i18n';

/** Day and time of a stored record, in the language of the app; empty for what is no date. */
export function formatDateTime(value: string | number): string {
  const time = new Date(value).getTime();
  return Number.isNaN(time) ? '' : getMessages().toolScreens.common.dateTime(time, getLocaleTag());
}
