/** A time ("HH:MM") as the locale writes it. */
export const formatReminderTime = (time: string, localeTag: string): string =>
  format(time, localeTag, { hour: 'numeric', minute: '2-digit' });

/** Its hour alone. */
export const formatReminderHour = (time: string, localeTag: string): string =>
  format(time, localeTag, { hour: 'numeric' });

function format(time: string, localeTag: string, parts: Intl.DateTimeFormatOptions): string {
  try {
    // Both read and written as UTC, so the device's time zone can't shift the hour.
    const moment = new Date(`1970-01-01T${time}:00Z`);
    return new Intl.DateTimeFormat(localeTag, { ...parts, timeZone: 'UTC' }).format(moment);
  } catch {
    // An invalid time or a malformed locale tag throws above; the text then comes back as given.
    return time;
  }
}
