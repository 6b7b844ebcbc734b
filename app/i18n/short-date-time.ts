/** A moment as lists of past runs show it, such as "Jan 2, 00:05". */
export function shortDateTime(time: number, localeTag: string): string {
  return new Intl.DateTimeFormat(localeTag, {
    month: 'short',
    day: 'numeric',
    hour: '2-digit',
    minute: '2-digit',
    hourCycle: 'h23',
  }).format(time);
}
