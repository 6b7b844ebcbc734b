import { articleVersionSlug, jlptLevelFromSegment, stripWebLocalePathPrefix } from '@wendle/common';

/** Where an address that people share lives in the app; null when it is no such address. */
export function appAddress(path: string): string | null {
  const page = stripWebLocalePathPrefix(path);
  if (page === '/') return path === page ? null : page;
  const [, area, first = '', second = '', more] = page.replace(/\/$/, '').split('/');
  if (more !== undefined) return null;
  const level = jlptLevelFromSegment(second);
  if (area === 'article' && first && level) return `/article/${articleVersionSlug(first, level)}`;
  if (area === 'kanji' && first === 'topics' && second) return `/topics/${second}`;
  return null;
}
