import type { Messages } from '@/i18n';
import { deviceLocalTime } from '@/lib/local-date';

/** By the hour of the device's clock. */
export function greetingFor(
  moment: Date,
  name: string,
  { morning, afternoon, evening }: Messages['widePages']['home']['greeting'],
): string {
  const { hour } = deviceLocalTime(moment);
  if (hour >= 5 && hour < 12) return morning(name);
  return hour >= 12 && hour < 18 ? afternoon(name) : evening(name);
}
