/**
 * Gives the page's own origin, or null where no `location` exists.
 */
declare const location: { readonly origin: string } | undefined;

export const PAGE_ORIGIN: string | null = (typeof location === 'undefined' ? null : location?.origin) ?? null;
