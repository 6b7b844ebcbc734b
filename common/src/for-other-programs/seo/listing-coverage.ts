/** How many articles a group of a listing has, and how many of them are translated into each locale. */
export interface ListingCoverage {
  readonly total: number;
  readonly localized?: Readonly<Partial<Record<string, number>>>;
}

/** The share of a listing's articles that a locale needs. */
export const MIN_INDEXABLE_LISTING_COVERAGE = 0.8;

export function getIndexableArticleListingLocales<Locale extends string>(
  coverage: Readonly<Partial<Record<string, ListingCoverage>>>,
  groups: readonly string[],
  locales: readonly Locale[],
): Locale[] {
  const listed = groups.flatMap((group) => coverage[group] ?? []);
  const total = sum(listed.map((group) => group.total));
  if (total === 0) return [];
  return locales.filter((locale) => {
    const localized = sum(listed.map((group) => group.localized?.[locale] ?? 0));
    return localized / total >= MIN_INDEXABLE_LISTING_COVERAGE;
  });
}

const sum = (counts: readonly number[]): number => counts.reduce((total, count) => total + count, 0);
