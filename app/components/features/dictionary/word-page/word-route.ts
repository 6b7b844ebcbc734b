import { firstParameter } from '@/lib/first-parameter';
import { isLookupOrigin } from '../word-params';

export interface WordRoute {
  text: string;
  /** One of several readings of the word. */
  reading: string | undefined;
  /** Keeps the word among those that the user looked up. */
  recordLookup: boolean;
  /** Says the word as soon as it is known. */
  autoplay: boolean;
}

type RouteParameters = Partial<Record<'text' | 'reading' | 'from' | 'autoplay', string | string[]>>;

export const readWordRoute = ({ text, reading, from, autoplay }: RouteParameters): WordRoute => ({
  text: readText(text),
  reading: readText(reading) || undefined,
  recordLookup: isLookupOrigin(from),
  autoplay: readText(autoplay) === '1',
});

const readText = (value: string | string[] | undefined): string => (firstParameter(value) ?? '').trim();
