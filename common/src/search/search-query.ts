/*
 * Works out every reading that a search text allows and decides from them which result types to
 * search and in what order. parseSearchQuery tests the readings side by side and records the
 * matches in kinds; searchGroupOrder and shouldSearchType look only at that parsed result, never
 * at the raw text again. Kana pages have their own lookup, which accepts kana in either script as
 * well as romaji.
 */
import { KANA_ENTRIES } from '../kana/kana-chart';
import { findKanaEntry } from '../kana/kana-lookup';
import { toHiragana, toKatakana } from '../kana/kana-text';
import type { JlptLevel } from '../levels/jlpt-levels';
import { parseJlptLevelSlug } from '../levels/jlpt-levels';
import { isJapaneseEntryText } from '../text/japanese-text';
import { romajiToHiragana } from '../text/romaji';
import { SEARCH_RESULT_TYPES, type SearchResultType } from './result-types';

export type SearchQueryKind = 'hanzi' | 'japanese' | 'jlptLevel' | 'romaji' | 'kana' | 'latin';

/** What a search text may mean; several readings can stand side by side. */
export interface ParsedSearchQuery {
  raw: string;
  normalized: string;
  kinds: SearchQueryKind[];
  hanzi?: string;
  japanese?: string;
  /** The hiragana that the text spells in romaji. */
  kana?: string;
  /** The kana whose pages the text names, hiragana first. */
  kanaPages?: string[];
  jlptLevel?: JlptLevel;
}

export function parseSearchQuery(raw: string): ParsedSearchQuery {
  const normalized = raw.trim().replace(/\s+/g, ' ');
  const compact = normalized.replace(/\s/g, '');
  const hanzi = normalized.match(/[\u3400-\u9fff]+/g)?.join('');
  const japanese = compact && isJapaneseEntryText(compact) ? compact : undefined;
  // Captures the letter and the digit apart, so that "jlpt - n 5" joins to "n5" whatever stands
  // between them.
  const level = /^(?:jlpt\s*-?\s*)?(n)\s*-?\s*([1-5])$/i.exec(normalized);
  const jlptLevel = parseJlptLevelSlug(level?.slice(1).join('')) ?? undefined;
  // Japanese text and levels are never read as romaji. A failed conversion becomes undefined,
  // because the filter on kinds drops nothing else.
  const kana = (!japanese && !jlptLevel && romajiToHiragana(normalized)) || undefined;
  const pages = findKanaPages(compact.normalize('NFC'));
  const kanaPages = pages.length > 0 ? pages : undefined;
  const latin = /[a-z]/i.test(normalized) || undefined;

  // Keys are kinds, not field names: romaji holds the spelled hiragana, kana the pages. Their
  // order here is the order of kinds.
  const found = { hanzi, japanese, jlptLevel, romaji: kana, kana: kanaPages, latin };
  const kinds = (Object.keys(found) as SearchQueryKind[]).filter((kind) => found[kind] !== undefined);
  return {
    raw,
    normalized,
    kinds,
    ...(hanzi && { hanzi }),
    ...(japanese && { japanese }),
    ...(kana && { kana }),
    ...(kanaPages && { kanaPages }),
    ...(jlptLevel && { jlptLevel }),
  };
}

/** Every type once, what the text looks like first. */
export function searchGroupOrder({ kinds }: ParsedSearchQuery): SearchResultType[] {
  // Earlier pairs win: ア is both japanese and kana, and puts the kana group first. Latin text
  // prefers nothing.
  const preferred: [kind: SearchQueryKind, type: SearchResultType][] = [
    ['kana', 'kana'],
    ['hanzi', 'vocabulary'],
    ['japanese', 'vocabulary'],
    ['romaji', 'vocabulary'],
    ['jlptLevel', 'article'],
  ];
  const first = preferred.filter(([kind]) => kinds.includes(kind)).map(([, type]) => type);
  // A Set keeps the first of equal entries, so N3 gives article first and then the other types in
  // their usual order.
  return [...new Set([...first, ...SEARCH_RESULT_TYPES])];
}

/**
 * Blank text searches nothing, and kana is searched only if the text names a kana page.
 */
export function shouldSearchType({ normalized, kinds }: ParsedSearchQuery, type: SearchResultType): boolean {
  return normalized !== '' && (type !== 'kana' || kinds.includes('kana'));
}

function findKanaPages(text: string): string[] {
  // Longer texts, such as taberu, name no page and skip the lookup.
  if (text === '' || text.length > 4) return [];
  const entry = findKanaEntry(text) ?? findKanaEntry(toHiragana(text));
  if (entry) {
    const pages = [entry.kana, ...(entry.counterpart ? [entry.counterpart] : [])];
    // Hiragana is unchanged by toHiragana and sorts as 0, katakana as 1, so ア still lists あ first.
    return pages.sort((a, b) => Number(a !== toHiragana(a)) - Number(b !== toHiragana(b)));
  }
  const romaji = text.toLowerCase();
  if (!/^[a-z]+$/.test(romaji)) return [];
  const spelled = KANA_ENTRIES.filter((candidate) => candidate.romaji === romaji).map(({ kana }) => kana);
  if (spelled.length > 0) return spelled;
  const hiragana = romajiToHiragana(romaji);
  // The whole spelling must be one entry of the chart; several syllables in a row name no page.
  if (!hiragana || !findKanaEntry(hiragana)) return [];
  return [hiragana, toKatakana(hiragana)].filter((kana) => findKanaEntry(kana));
}
