import type { SearchResultType } from '../search/result-types';
import type { Level } from './primitives';
import type { SearchVocabularyHit } from './word-records';

export interface SearchHits {
  vocabulary: SearchVocabularyHit;
  kana: SearchKanaHit;
  article: SearchArticleHit;
  topic: SearchTopicHit;
}

export interface SearchKanaHit {
  kana: string;
  romaji: string;
}

export interface SearchArticleHit {
  article: { id: string; originalTitle: string };
  versions: { slug: string; titleJa: string; titlePrimary: string; jlptLevel: Level }[];
}

export interface SearchTopicHit {
  canonicalPath: string;
  title: string;
  description: string;
}

export interface SearchOverview {
  /** The groups in the order in which they are shown. */
  order: SearchResultType[];
  groups: { [Type in SearchResultType]?: { items: SearchHits[Type][]; total: number } };
  /** Set when the query names one word or kana exactly. */
  direct?: { type: 'vocabulary'; text: string } | { type: 'kana'; kana: string };
  total: number;
}

export interface SearchSection {
  /** All of the type asked for. */
  items: { [Type in SearchResultType]: SearchHits[Type][] }[SearchResultType];
  page: number;
  totalPages: number;
}
