import {
  ABILITY_BAND_META,
  ABILITY_BANDS,
  type AbilityBand,
  JLPT_LEVELS,
  type JlptLevel,
  type PrimaryLanguageCode,
} from '@wendle/common';

export interface ArticleFilters {
  abilityBand: AbilityBand | 'all';
  jlptLevel: JlptLevel | 'all';
  /** With no level chosen, ask for the reader's own. */
  recommendLevel: boolean;
  unreadOnly: boolean;
}

/** Its text as JSON is a list's identity, so the fields always stand in this order. */
export interface ArticleListQuery {
  abilityBand?: AbilityBand;
  jlptLevel?: JlptLevel;
  unreadOnly?: true;
  language: PrimaryLanguageCode;
  search?: string;
}

export const defaultArticleFilters: ArticleFilters = {
  abilityBand: 'all',
  jlptLevel: 'all',
  recommendLevel: false,
  unreadOnly: false,
};

export const ABILITY_OPTIONS: readonly { value: AbilityBand | 'all'; detail?: string }[] = [
  { value: 'all' },
  ...ABILITY_BANDS.map((value) => ({ value, detail: ABILITY_BAND_META[value].range })),
];

export const jlptOptionsFor = (band: AbilityBand | 'all'): (JlptLevel | 'all')[] => [
  'all',
  ...levelsOf(band),
];

/** Keeps the level where the new band holds it. */
export function withAbilityBand(filters: ArticleFilters, abilityBand: AbilityBand | 'all'): ArticleFilters {
  const { jlptLevel } = filters;
  const fits = jlptLevel === 'all' || levelsOf(abilityBand).includes(jlptLevel);
  return { ...filters, abilityBand, jlptLevel: fits ? jlptLevel : 'all' };
}

export const countArticleFilters = ({
  abilityBand,
  jlptLevel,
  recommendLevel,
  unreadOnly,
}: ArticleFilters): number =>
  [abilityBand !== 'all', jlptLevel !== 'all', recommendLevel, unreadOnly].filter(Boolean).length;

export function toArticleQuery(
  { abilityBand, jlptLevel, recommendLevel, unreadOnly }: ArticleFilters,
  readerLevel?: JlptLevel | null,
): Omit<ArticleListQuery, 'language' | 'search'> {
  // The reader's level outside the chosen band would leave nothing, or easy texts under a hard heading.
  const recommended =
    recommendLevel && readerLevel && levelsOf(abilityBand).includes(readerLevel) ? readerLevel : undefined;
  const level = jlptLevel === 'all' ? recommended : jlptLevel;
  return {
    ...(abilityBand === 'all' ? {} : { abilityBand }),
    ...(level ? { jlptLevel: level } : {}),
    ...(unreadOnly ? { unreadOnly } : {}),
  };
}

export const articleListParams = (
  filters: ArticleFilters,
  readerLevel: JlptLevel | null | undefined,
  language: PrimaryLanguageCode,
  search = '',
): ArticleListQuery => ({
  ...toArticleQuery(filters, readerLevel),
  language,
  ...(search === '' ? {} : { search }),
});

const levelsOf = (band: AbilityBand | 'all'): readonly JlptLevel[] =>
  band === 'all' ? JLPT_LEVELS : ABILITY_BAND_META[band].levels;
