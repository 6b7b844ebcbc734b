import { firstParameter } from '@/lib/first-parameter';
/** The word page's `from` when a search led to it. */
export const LOOKUP_ORIGIN = 'search';

type WordParams = {
  text: string;
  /** One of several readings of the word. */
  reading?: string;
};

/** What the route of a word's page takes. */
export const wordParams = (text: string, reading?: string): WordParams => ({
  text,
  ...(reading && { reading }),
});

export const wordSearchParams = (text: string, reading?: string): WordParams & { from: string } => ({
  ...wordParams(text, reading),
  from: LOOKUP_ORIGIN,
});

export const isLookupOrigin = (from: string | string[] | undefined): boolean =>
  firstParameter(from) === LOOKUP_ORIGIN;
