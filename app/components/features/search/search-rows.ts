/*
 * Turns search responses into flat arrays of rows that a list can draw and key. In the overview
 * each group with hits becomes a heading and a card; in a section the hits of all pages run into
 * one card. Both take the same two steps: cardRows gives the hits a kind and a key, and
 * placeInCard then marks the card's edges.
 */
import type { SearchResultType } from '@wendle/common';
import type {
  SearchArticleHit,
  SearchHits,
  SearchKanaHit,
  SearchOverview,
  SearchSection,
  SearchTopicHit,
  SearchVocabularyHit,
} from '@wendle/common/contract';

interface HeadingRow {
  kind: 'heading';
  key: string;
  type: SearchResultType;
  total: number;
  /** Whether there are more results than the group shows. */
  more: boolean;
}

type ResultContent =
  | { kind: 'vocabulary'; hit: SearchVocabularyHit }
  | { kind: 'kana'; items: SearchKanaHit[] }
  | { kind: 'article'; hit: SearchArticleHit }
  | { kind: 'topic'; hit: SearchTopicHit };

/** One piece of a card of results. */
export type ResultRow = ResultContent & {
  key: string;
  first: boolean;
  last: boolean;
  /** Whether another group may follow. */
  groupEnd: boolean;
};

export type SearchRow = HeadingRow | ResultRow;

export const searchRowKey = ({ key }: { key: string }): string => key;

export function buildOverviewRows(overview: SearchOverview | undefined): SearchRow[] {
  if (!overview) return [];
  // The order decides which group comes first. A type without a group or without hits adds no
  // rows, so no heading stands over an empty card.
  return overview.order.flatMap((type): SearchRow[] => {
    const group = overview.groups[type];
    if (!group || group.items.length === 0) return [];
    const { items, total } = group;
    const heading: HeadingRow = {
      kind: 'heading',
      key: `heading-${type}`,
      type,
      total,
      more: total > items.length,
    };
    // The last group gets the end mark as well, since a group does not look at what follows it.
    return [heading, ...placeInCard(cardRows(type, items), true)];
  });
}

/** All loaded pages as one card. */
export const buildSectionRows = (type: SearchResultType, pages: readonly SearchSection[]): ResultRow[] =>
  placeInCard(
    pages.flatMap(({ page, items }) => cardRows(`${type}-${page}`, items)),
    false,
  );

type KeyedContent = ResultContent & { key: string };
type SearchHit = SearchHits[SearchResultType];

/**
 * The kind is told by a property that the hit has. One kana hit is enough to make the whole list a
 * single kana row, so a list must hold hits of one type. A hit with none of the known properties
 * gives no row.
 */
function cardRows(prefix: string, hits: readonly SearchHit[]): KeyedContent[] {
  const kana = hits.filter((hit) => 'kana' in hit);
  if (kana.length > 0) return [{ kind: 'kana', key: `${prefix}-kana`, items: kana }];
  return hits.flatMap((hit): KeyedContent[] => {
    if ('written' in hit) return [{ kind: 'vocabulary', key: `${prefix}-${hit.id}`, hit }];
    if ('article' in hit) return [{ kind: 'article', key: `${prefix}-${hit.article.id}`, hit }];
    if ('canonicalPath' in hit) return [{ kind: 'topic', key: `${prefix}-${hit.canonicalPath}`, hit }];
    return [];
  });
}

/**
 * Needs all rows of the card at once, because the edges come from the index: of three rows the
 * first and the third are marked, and a single row is both first and last.
 */
const placeInCard = (rows: readonly KeyedContent[], endsGroup: boolean): ResultRow[] =>
  rows.map((row, index) => {
    const last = index === rows.length - 1;
    return { ...row, first: index === 0, last, groupEnd: last && endsGroup };
  });
